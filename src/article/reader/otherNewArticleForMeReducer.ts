import { createSliceReducer } from '@/core/store/reducer';

import * as actions from './otherNewArticleForMeActions';

interface RelatedState {
  otherNewArticle: actions.RelatedArticle[];
  isLoading: boolean;
}

const initial: RelatedState = { otherNewArticle: [], isLoading: false };

/** One list for all open readers: after a failure the last one stays. */
export const otherNewArticleForMe = createSliceReducer(initial, (on) => {
  on(actions.getOtherNewArticleForMe, () => ({ isLoading: true }));
  on(actions.getOtherNewArticleForMeSuccess, (_, { payload }) => ({ isLoading: false, otherNewArticle: payload }));
  on(actions.getOtherNewArticleForMeFailure, () => ({ isLoading: false }));
});
