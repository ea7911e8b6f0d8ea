import { createSliceReducer } from '@/core/store/reducer';

import * as actions from './questionCardActions';
import type { AnswerOption } from './questionCardTypes';

interface QuestionCardState {
  /** What the member has chosen and written, by question. The list forgets a card that is far out of sight. */
  chosen: Record<number, AnswerOption[] | undefined>;
  /** The questions whose answer is on its way. */
  sending: number[];
}

const initial: QuestionCardState = { chosen: {}, sending: [] };

export const questionCard = createSliceReducer(initial, (on) => {
  on(actions.chooseAnswer, ({ chosen }, { payload }) => ({
    chosen: { ...chosen, [payload.questionId]: payload.chosen },
  }));
  on([actions.submitQuestionNewFeed, actions.submitPollCardPOS], ({ sending }, { payload }) => ({
    sending: [...sending, payload.questionId],
  }));
  on(
    [
      actions.submitQuestionNewFeedSuccess,
      actions.submitQuestionNewFeedFailure,
      actions.submitPollCardPOSSuccess,
      actions.submitPollCardPOSFailure,
    ],
    ({ sending }, { payload }) => ({ sending: sending.filter((questionId) => questionId !== payload.questionId) }),
  );
});
