/*
 * Keeps the stored reactions in step with edited comments by laying the server's answer over the
 * old record.
 */
import type { Action } from 'redux';

import type { MapReducer } from '@/core/entities/entitiesReducer';

import { updateCommentArticleSuccess } from './commentArticleActions';

const isEdit = (action: Action): action is ReturnType<typeof updateCommentArticleSuccess> =>
  action.type === updateCommentArticleSuccess.type;

/** An edited comment changes wherever it is shown. */
export const reactionsEntityReducer: MapReducer<'reactions'> = (reactions, action) => {
  // False for other actions and undefined for a comment not stored; both give back the same
  // object.
  const stored = isEdit(action) && reactions[action.data.communityId];
  return stored ? { ...reactions, [stored.communityId]: { ...stored, ...action.data } } : reactions;
};
