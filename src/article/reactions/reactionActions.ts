import { actionTypes } from '@/core/actions/actionTypes';
import { createAction, data, message, payload } from '@/core/store/action';

import type { ArticleActivityCounts } from '../records/articleTypes';

/** "Informative" is the one-tap "Useful"; the others say what the article did to the member. */
export type CommunityFeedback =
  | 'Informative'
  | 'it encouraged me'
  | 'it concerned me'
  | 'it surprised me'
  | 'it entertained me'
  | 'it informed me';

interface Asker {
  articleId: number;
  errorCallback?: (message: string) => void;
}
export type ReactionRequest = Asker & { communityFeedback: CommunityFeedback };
/** Names the member's own reaction, as the article's entry has it. */
export type DeleteReactionRequest = Asker & { communityId: number };

export const reaction = createAction(actionTypes.REACTION, payload<ReactionRequest>());
export const reactionSuccess = createAction(actionTypes.REACTION_SUCCESS, data<ArticleActivityCounts>());
export const reactionFail = createAction(actionTypes.REACTION_FAIL, message);

export const deleteReaction = createAction(actionTypes.DELETE_REACTION, payload<DeleteReactionRequest>());
export const deleteReactionSuccess = createAction(actionTypes.DELETE_REACTION_SUCCESS, data<ArticleActivityCounts>());
export const deleteReactionFail = createAction(actionTypes.DELETE_REACTION_FAIL, message);

/** The member's wish about "Useful": shown at once, sent as soon as the request before it is answered. */
export const wantUseful = createAction(
  'WANT_USEFUL',
  payload<{ articleId: number; isUseful: boolean; onFail: (error: Error) => void }>(),
);
/** The wish is fulfilled, or cannot be: the article's own record counts again. */
export const usefulSettled = createAction('USEFUL_SETTLED', payload<number>());
