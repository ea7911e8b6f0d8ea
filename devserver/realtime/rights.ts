import { type Fields, valueAt } from './wire';

interface Wish {
  path: string;
  filters: { field: string[]; op: string; value: unknown }[];
}

/** Whether a member may listen to a document or a query: to what concerns all, and to what is their own. */
export const mayListen = (member: string, { path, filters }: Wish, read: (path: string) => Fields | undefined) => {
  const [collection, id = '', below] = path.split('/');
  if (collection === 'events') return true;
  if (collection === 'posts' || collection === 'recommendations') return id === member;
  if (collection !== 'rooms') return false;
  if (below) return !!valueAt(read(`rooms/${id}`) ?? {}, ['participants', member]);
  return filters.some(
    ({ field, op, value }) =>
      field.join('/') === `participants/${member}/userId` && op === 'EQUAL' && `${value}` === member,
  );
};
