import type { ActionCreator } from '@/core/store/action';

import type { Entities, Kind } from './entities';
import type { MapReducer } from './entitiesReducer';

type Row<K extends Kind, Action> = (map: Entities[K], action: Action, entities: Entities) => Entities[K];
type On<K extends Kind> = <Creator extends ActionCreator>(
  creators: Creator | Creator[],
  next: Row<K, ReturnType<Creator>>,
) => void;

/**
 * A map's reducer written as its table of actions:
 * on(likePost, (posts, { payload }) => changeRecord(posts, payload.postId, () => ({ myLiked: true })));
 */
export const createMapReducer = <K extends Kind>(addRows: (on: On<K>) => void): MapReducer<K> => {
  const table: Record<string, Row<K, never>> = {};
  addRows((creators, next) => {
    for (const { type } of [creators].flat()) table[type] = next;
  });
  return (map, action, entities) => table[action.type]?.(map, action as never, entities) ?? map;
};

/** The map with some fields of one record changed; the map itself when it does not hold the record. */
export const changeRecord = <Item extends object>(
  map: Record<string, Item>,
  key: string | number | undefined,
  change: (item: Item) => Partial<Item>,
) => {
  const item = map[String(key)];
  return item ? { ...map, [String(key)]: { ...item, ...change(item) } } : map;
};
