/*
 * Carries reactions from the store to the server. For "Useful", the wish is kept in the reaction
 * slice and sendUseful reads it there, not from the action; other reactions go out through
 * latestPer, keyed by article.
 */
import { put, select } from 'typed-redux-saga';

import type { RootState } from '@/core/start/rootReducer';
import { answer, refused } from '@/core/store/request';
import { ask, every, latestPer, watcher } from '@/core/store/watcher';

import * as actions from './reactionActions';
import { reactionApi as api } from './reactionApi';

/** The articles about which a request runs. */
const busy = new Set<number>();

/** Sends one request at a time until the server knows what the member wants now, however often that changed. */
function* sendUseful({ payload: { articleId } }: ReturnType<typeof actions.wantUseful>) {
  // A press during a request needs no second loop: the running one reads the wish again after each
  // answer.
  if (busy.has(articleId)) return;
  busy.add(articleId);
  try {
    // With true wanted, it posts; if the wish is false by then, it deletes, and then stops because
    // wanted equals sent.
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
    // Must also run after a failure, or later presses on this article would be ignored.
    busy.delete(articleId);
    yield* put(actions.usefulSettled(articleId));
  }
}

export const reactionSaga = watcher(
  every(actions.wantUseful, sendUseful, refused()),
  latestPer(
    actions.reaction,
    ({ payload }) => payload.articleId,
    answer(api.apiReaction, actions.reactionSuccess),
    refused(),
  ),
);
