/*
 * Binds each password request to its API call. Only the reset also names a success action, from
 * which the slice takes the reply and the flag for the greeting.
 */
import { answer, refused } from '@/core/store/request';
import { latest, watcher } from '@/core/store/watcher';

import * as actions from './passwordActions';
import { passwordApi as api } from './passwordApi';

export const passwordSaga = watcher(
  latest(actions.verifyInformation, answer(api.apiVerifyInformation), refused()),
  latest(actions.confirmCode, answer(api.apiConfirmCode), refused()),
  latest(actions.resetPass, answer(api.apiResetPass, actions.resetPassSuccess), refused()),
  latest(actions.changePassword, answer(api.apiChangePassword), refused()),
);
