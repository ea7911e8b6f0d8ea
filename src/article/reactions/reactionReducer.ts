import { createSliceReducer } from '@/core/store/reducer';

import * as actions from './reactionActions';

interface ReactionState {
  /** What the member wants of the articles whose "Useful" was pressed a moment ago. */
  useful: Record<number, boolean | undefined>;
}

const initial: ReactionState = { useful: {} };

export const reaction = createSliceReducer(initial, (on) => {
  on(actions.wantUseful, ({ useful }, { payload }) => ({
    useful: { ...useful, [payload.articleId]: payload.isUseful },
  }));
  on(actions.usefulSettled, ({ useful }, { payload }) => ({ useful: { ...useful, [payload]: undefined } }));
});
