import { actionTypes } from '@/core/actions/actionTypes';
import { createAction, message, payload } from '@/core/store/action';

import type { LoginKey } from '../session/loginTypes';
import type { SignUpPayload, SignUpQuestion, SignUpRequest } from './signUpTypes';

/** Sends a step of the sign-up; the server's reply opens the next one or signs the new member in. */
export const signUpSocialAction = createAction(actionTypes.SIGN_UP_SOCIAL_ACCOUNT, payload<SignUpPayload>());
export const signUpSocialSuccess = createAction(
  actionTypes.SIGN_UP_SOCIAL_ACCOUNT_SUCCESS,
  (data: LoginKey, { type, payload: { email = data.user.userName, userPassword = '' } }: SignUpRequest) => ({
    data: { ...data, type },
    userid: email,
    password: userPassword,
  }),
);
export const signUpSocialFailure = createAction(actionTypes.SIGN_UP_SOCIAL_ACCOUNT_FAIL, message);
export const signUpTurnOffLoadingAction = createAction(actionTypes.SIGN_UP_TURN_OFF_LOADING);

export const signUpGetFirstQuestion = createAction('SIGN_UP_GET_FIRST_QUESTION_REQUEST');
export const signUpGetFirstQuestionSuccess = createAction(
  'SIGN_UP_GET_FIRST_QUESTION_SUCCESS',
  payload<SignUpQuestion[]>(),
);
export const signUpGetFirstQuestionFailure = createAction(
  'SIGN_UP_GET_FIRST_QUESTION_FAILURE',
  payload<{ error: Error }>(),
);

/** The second question depends on whether the first was answered with "Yes". */
export const signUpGetSecondQuestion = createAction('SIGN_UP_GET_SECOND_QUESTION_REQUEST', payload<boolean>());
export const signUpGetSecondQuestionSuccess = createAction(
  'SIGN_UP_GET_SECOND_QUESTION_SUCCESS',
  payload<SignUpQuestion>(),
);
export const signUpGetSecondQuestionFailure = createAction(
  'SIGN_UP_GET_SECOND_QUESTION_FAILURE',
  payload<{ error: Error }>(),
);

/** Shows or closes the card with which the news feed greets a new member. */
export const showCardInApp = createAction(actionTypes.UPDATE_CARD_IN_APP, payload<{ isVisible: boolean }>());
