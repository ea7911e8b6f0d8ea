import type { Action } from 'redux';
import { put } from 'typed-redux-saga';

import type { ApiResult } from '@/core/http/apiResult';
import { ask, latest, watcher } from '@/core/store/watcher';

import * as actions from './passwordActions';
import { passwordApi as api } from './passwordApi';

/** Sends the payload, announces the reply where others wait for it, and hands it to the screen that has asked. */
const answer = <Request, Reply>(
  server: (request: Request) => Promise<ApiResult<Reply>>,
  announce?: (reply: Reply) => Action,
) =>
  function* ({ payload }: { payload: Request & actions.Callbacks<Reply> }) {
    const { onSuccess, onFail, ...request } = payload;
    const reply = yield* ask(server, request as Request);
    if (announce) yield* put(announce(reply));
    onSuccess(reply);
  };

const tell = ({ error }: { error: Error }, { payload }: { payload: Pick<actions.Callbacks<unknown>, 'onFail'> }) =>
  payload.onFail(error);

export const passwordSaga = watcher(
  latest(actions.verifyInformation, answer(api.apiVerifyInformation), tell),
  latest(actions.confirmCode, answer(api.apiConfirmCode), tell),
  latest(actions.resetPass, answer(api.apiResetPass, actions.resetPassSuccess), tell),
  latest(actions.changePassword, answer(api.apiChangePassword), tell),
);
