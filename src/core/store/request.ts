import type { Action } from 'redux';
import { put } from 'typed-redux-saga';

import type { ApiResult } from '@/core/http/apiResult';

import { ask } from './watcher';

/** What a request tells whoever waits for its answer: `payload<Comment & Callbacks<Reply>>()`. */
export interface Callbacks<Reply = unknown> {
  onSuccess?: (reply: Reply) => void;
  onFail?: (error: Error) => void;
}

/** The worker of such a request: announces the reply where others need it too, then hands it over. */
export const answer = <Request, Reply>(
  server: (request: Request) => Promise<ApiResult<Reply>>,
  announce?: (reply: Reply, request: Request) => Action,
) =>
  function* ({ payload }: { payload: Request & Callbacks<Reply> }) {
    const { onSuccess, onFail, ...request } = payload;
    const reply = yield* ask(server, request as Request);
    if (announce) yield* put(announce(reply, request as Request));
    onSuccess?.(reply);
  };

/** Its failure: told to whoever waits, and given to the store as an action if others need it too. */
export const refused =
  <Failed extends Action>(failed?: (reason: { error: Error }) => Failed) =>
  (reason: { error: Error }, { payload }: { payload: Callbacks<never> }) => {
    payload.onFail?.(reason.error);
    return failed?.(reason) as Failed;
  };
