import { createSliceReducer } from '@/core/store/reducer';

import type { LoginKey } from '../session/loginTypes';
import * as actions from './signUpActions';
import type { SignUpQuestion, SignUpRequest } from './signUpTypes';

interface SignUpState {
  /** The session that the last sign-up has led to, and the kind of its account. */
  response?: LoginKey;
  type?: SignUpRequest['type'];
  error?: string;
  isLoading: boolean;
  /** The news feed greets the new member. */
  isCardInApp: boolean;
  /** Asked one after the other. */
  questions: SignUpQuestion[];
}

const initial: SignUpState = { isLoading: false, isCardInApp: false, questions: [] };

export const signUp = createSliceReducer(initial, (on) => {
  on(actions.signUpSocialAction, () => ({ isLoading: true, error: undefined }));
  on(actions.signUpTurnOffLoadingAction, () => ({ isLoading: false }));
  on(actions.signUpSocialFailure, (_, { message }) => ({ isLoading: false, error: message }));
  on(actions.signUpSocialSuccess, (_, { data }) => ({
    isLoading: false,
    isCardInApp: true,
    response: data,
    type: data.type,
  }));
  on(actions.showCardInApp, (_, { payload }) => ({ isCardInApp: payload.isVisible }));

  // The server gives a list, of which the first question is asked.
  on(actions.signUpGetFirstQuestionSuccess, (_, { payload }) => ({ questions: payload.slice(0, 1) }));
  on(actions.signUpGetSecondQuestion, ({ questions }) => ({ questions: questions.slice(0, 1) }));
  on(actions.signUpGetSecondQuestionSuccess, ({ questions }, { payload }) => ({ questions: [...questions, payload] }));
});
