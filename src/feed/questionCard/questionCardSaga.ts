import type { Action } from 'redux';
import { call, put } from 'typed-redux-saga';

import { entitiesUpdate } from '@/core/entities/entities';
import { setObjectAsyncStorage, storeName } from '@/core/session/storage';
import { ask, every, watcher } from '@/core/store/watcher';
import { guid } from '@/core/utils/guid';

import * as actions from './questionCardActions';
import { questionCardApi as api } from './questionCardApi';

/** Begins a new feed session, whose pages bring new questions. A device that cannot write shows the old ones again. */
const setLocalUniqueStringNewFeed = () =>
  setObjectAsyncStorage(storeName.localUniqueStringNewFeed, guid()).catch(() => undefined);

/** Sends an answer and keeps what comes back for it: how the community has answered. */
const submit = (
  server: (typeof api)[keyof typeof api],
  succeed: (result: actions.AnswerSuccess) => Action,
): ((action: { payload: actions.AnswerRequest }) => Generator) =>
  function* ({ payload: { questionId, submission } }) {
    const data = yield* ask(server, submission);
    yield* call(setLocalUniqueStringNewFeed);
    yield* put(entitiesUpdate({ questionResults: { [questionId]: data } }));
    yield* put(succeed({ questionId, data }));
  };

const failWith =
  (fail: (failure: actions.AnswerFailure) => Action) =>
  ({ error }: { error: Error }, { payload: { questionId, onFail } }: { payload: actions.AnswerRequest }) => {
    onFail?.(error);
    return fail({ questionId, error });
  };

export const questionCardAnswerWatcher = watcher(
  every(
    actions.submitQuestionNewFeed,
    submit(api.apiSubmitAnswer, actions.submitQuestionNewFeedSuccess),
    failWith(actions.submitQuestionNewFeedFailure),
  ),
  every(
    actions.submitPollCardPOS,
    submit(api.apiSubmitPollQuestionPOS, actions.submitPollCardPOSSuccess),
    failWith(actions.submitPollCardPOSFailure),
  ),
);
