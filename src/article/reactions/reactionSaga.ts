import type { ActionCreator } from '@/core/store/action';
import { latestPer, load, watcher } from '@/core/store/watcher';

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

export const reactionSaga = watcher(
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
