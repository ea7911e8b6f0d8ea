import { mergeData } from '@/core/utils/mergeData';

import type { Entities, entitiesReplace, Kind } from './entities';

/** Lists that the server sends whole; all others merge position by position. */
const wholeLists = ['arrayTopics', 'tag', 'answer', 'images', 'videos'];

/** Records of these kinds that come without pictures or videos have none any more. */
const withMedia: string[] = ['socialWallPost', 'communityComments', 'communityReplyComments'] satisfies Kind[];

const mergeRecords = (kind: string, stored: object, incoming: object) => {
  const merged: Record<string, unknown> = { ...stored };
  for (const [key, record] of Object.entries(incoming)) {
    const sent = withMedia.includes(kind) ? { images: [], videos: [], ...record } : record;
    merged[key] = Array.isArray(sent) ? sent : mergeData(merged[key], sent, wholeLists);
  }
  return merged;
};

export const mergeEntities = (state: Entities, incoming: Partial<Entities>): Entities => {
  const maps = Object.entries(incoming).map(([kind, map]) => [kind, mergeRecords(kind, state[kind as Kind], map)]);
  return { ...state, ...Object.fromEntries(maps) };
};

export const replaceEntity = (state: Entities, { payload, pathReplace }: ReturnType<typeof entitiesReplace>) => {
  const [kind, key = ''] = pathReplace.split('.') as [Kind, string];
  const { [key]: _, ...others } = state[kind];
  return mergeEntities({ ...state, [kind]: others }, payload);
};
