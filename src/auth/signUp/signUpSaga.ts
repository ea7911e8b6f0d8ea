/*
 * Runs the requests of the sign-up. A sent step ends either in a session, which goes to the store,
 * or in a further step, which opens its screen; the questions are merely loaded into the store.
 */
import { put } from 'typed-redux-saga';

import { refused } from '@/core/store/request';
import { ask, every, latest, load, watcher } from '@/core/store/watcher';
import { notificationsCheck } from '@/services/notifications/notificationsActions';

import type { LoginKey } from '../session/loginTypes';
import { openNextStep } from './openNextStep';
import * as actions from './signUpActions';
import { signUpApi as api } from './signUpApi';
import type { SignUpStepReply } from './signUpTypes';

/**
 * The token is required besides the named screen, since `LoginKey` is only a partial part of the
 * reply's type; passing this guard lets the reply go into `signUpSocialSuccess`.
 */
const isSession = (reply: SignUpStepReply): reply is SignUpStepReply & LoginKey =>
  reply.showUI === 'LOADING_NEWSFEED' && !reply.lastStep && !!reply.infoToken?.access_token;

/**
 * `onFail` is split off so that the callback does not travel on into the API call, the success
 * action or the parameters of the next screen.
 */
function* sendStep({ payload: { onFail, ...request } }: ReturnType<typeof actions.signUpSocialAction>) {
  const reply = yield* ask(api.apiSignUpSocialNew, request);
  if (isSession(reply)) {
    yield* put(actions.signUpSocialSuccess(reply, request));
    yield* put(notificationsCheck());
  } else {
    // Only the success action ends the loading by itself. Without this line `useSignUpStep` would
    // drop whatever the next screen sends.
    yield* put(actions.signUpTurnOffLoadingAction());
    openNextStep(request, reply);
  }
}

export const signUpSaga = watcher(
  every(actions.signUpSocialAction, sendStep, refused(actions.signUpSocialFailure)),
  latest(
    actions.signUpGetFirstQuestion,
    load(api.apiSignUpFirstQuestion, actions.signUpGetFirstQuestionSuccess),
    actions.signUpGetFirstQuestionFailure,
  ),
  latest(
    actions.signUpGetSecondQuestion,
    load(api.apiSignUpSecondQuestion, actions.signUpGetSecondQuestionSuccess),
    actions.signUpGetSecondQuestionFailure,
  ),
);
