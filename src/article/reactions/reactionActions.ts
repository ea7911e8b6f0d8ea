import { actionTypes } from '@/core/actions/actionTypes';
import { createAction, data, payload } from '@/core/store/action';
import type { Callbacks } from '@/core/store/request';

import type { ArticleActivityCounts } from '../records/articleTypes';

/** "Informative" is the one-tap "Useful"; the others say what the article did to the member. */
export type CommunityFeedback =
  | 'Informative'
  | 'it encouraged me'
  | 'it concerned me'
  | 'it surprised me'
  | 'it entertained me'
  | 'it informed me';

export interface ReactionRequest {
  articleId: number;
  communityFeedback: CommunityFeedback;
}
/** Names the member's own reaction, as the article's entry has it. */
export interface DeleteReactionRequest {
  articleId: number;
  communityId: number;
}

export const reaction = createAction(
  actionTypes.REACTION,
  payload<ReactionRequest & Callbacks<ArticleActivityCounts>>(),
);
export const reactionSuccess = createAction(actionTypes.REACTION_SUCCESS, data<ArticleActivityCounts>());
export const deleteReactionSuccess = createAction(actionTypes.DELETE_REACTION_SUCCESS, data<ArticleActivityCounts>());

/** The member's wish about "Useful": shown at once, sent as soon as the request before it is answered. */
export const wantUseful = createAction(
  'WANT_USEFUL',
  payload<{ articleId: number; isUseful: boolean; onFail: (error: Error) => void }>(),
);
/** The wish is fulfilled, or cannot be: the article's own record counts again. */
export const usefulSettled = createAction('USEFUL_SETTLED', payload<number>());
