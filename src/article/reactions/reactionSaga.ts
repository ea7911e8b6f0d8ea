import { put, select } from 'typed-redux-saga';

import type { RootState } from '@/core/start/rootReducer';
import type { ActionCreator } from '@/core/store/action';
import { ask, every, latestPer, load, watcher } from '@/core/store/watcher';

import * as actions from './reactionActions';
import { reactionApi as api } from './reactionApi';

type Request = ReturnType<typeof actions.reaction | typeof actions.deleteReaction>;

/** A member may find several articles useful one after the other: each has its own answer. */
const ofArticle = ({ payload }: Request) => payload.articleId;

const failWith =
  <Fail extends ActionCreator>(fail: (reason: { error: Error }) => ReturnType<Fail>) =>
  (reason: { error: Error }, { payload }: Request) => {
    payload.errorCallback?.(reason.error.message);
    return fail(reason);
  };

/** The articles about which a request runs. */
const busy = new Set<number>();

/** Sends one request at a time until the server knows what the member wants now, however often that changed. */
function* sendUseful({ payload: { articleId } }: ReturnType<typeof actions.wantUseful>) {
  if (busy.has(articleId)) return;
  busy.add(articleId);
  try {
    for (let sent: boolean | undefined; ; ) {
      const { reaction, entities } = yield* select((state: RootState) => state);
      const wanted = reaction.useful[articleId];
      if (wanted === sent) break;
      const { communityId = 0 } = entities.articles[articleId] ?? {};
      if (wanted)
        yield* put(
          actions.reactionSuccess(yield* ask(api.apiReaction, { articleId, communityFeedback: 'Informative' })),
        );
      else yield* put(actions.deleteReactionSuccess(yield* ask(api.apiDeleteReaction, { articleId, communityId })));
      sent = wanted;
    }
  } finally {
    busy.delete(articleId);
    yield* put(actions.usefulSettled(articleId));
  }
}

export const reactionSaga = watcher(
  every(actions.wantUseful, sendUseful, ({ error }, { payload }) => payload.onFail(error)),
  latestPer(
    actions.reaction,
    ofArticle,
    load(api.apiReaction, actions.reactionSuccess),
    failWith(actions.reactionFail),
  ),
  latestPer(
    actions.deleteReaction,
    ofArticle,
    load(api.apiDeleteReaction, actions.deleteReactionSuccess),
    failWith(actions.deleteReactionFail),
  ),
);
