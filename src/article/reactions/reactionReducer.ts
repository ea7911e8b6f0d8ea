import { createSliceReducer } from '@/core/store/reducer';

import type { ArticleActivityCounts } from '../records/articleTypes';
import * as actions from './reactionActions';

interface ReactionState {
  reaction?: ArticleActivityCounts;
  error?: string;
  isLoading: boolean;
  responseDelete?: ArticleActivityCounts;
  errorDelete?: string;
  isLoadingDelete: boolean;
  /** What the member wants of the articles whose "Useful" was pressed a moment ago. */
  useful: Record<number, boolean | undefined>;
}

const initial: ReactionState = { isLoading: false, isLoadingDelete: false, useful: {} };

/** How the member's last reaction went, and how the last taking back. */
export const reaction = createSliceReducer(initial, (on) => {
  on(actions.reaction, () => ({ isLoading: true }));
  on(actions.reactionSuccess, (_, { data }) => ({ isLoading: false, reaction: data }));
  on(actions.reactionFail, (_, { message }) => ({ isLoading: false, error: message }));

  on(actions.deleteReaction, () => ({ isLoadingDelete: true }));
  on(actions.deleteReactionSuccess, (_, { data }) => ({ isLoadingDelete: false, responseDelete: data }));
  on(actions.deleteReactionFail, (_, { message }) => ({ isLoadingDelete: false, errorDelete: message }));

  on(actions.wantUseful, ({ useful }, { payload }) => ({
    useful: { ...useful, [payload.articleId]: payload.isUseful },
  }));
  on(actions.usefulSettled, ({ useful }, { payload }) => ({ useful: { ...useful, [payload]: undefined } }));
});
