import { put } from 'typed-redux-saga';

import { entitiesUpdate } from '@/core/entities/entities';
import { entitySchemas, splitRecords } from '@/core/entities/entitySchemas';
import { ask, latestPer, load, watcher } from '@/core/store/watcher';

import * as actions from './commentArticleActions';
import { commentArticleApi as api } from './commentArticleApi';

const ofArticle = ({ payload }: { payload: { articleId: number } }) => payload.articleId;
const ofComment = ({ payload }: { payload: { communityId: number } }) => payload.communityId;

function* loadComments({ payload }: ReturnType<typeof actions.articleReactionsLoad>) {
  const { data, canLoadMore } = yield* ask(api.apiListCommentArticle, payload);
  const { entities, keys } = splitRecords(data, entitySchemas.reaction);
  yield* put(entitiesUpdate(entities));
  yield* put(actions.articleReactionsLoadSuccess({ articleId: payload.articleId, data: keys, canLoadMore }));
}

/** Each article and each comment has its own answer, however quickly a member acts on several. */
export const commentArticleSaga = watcher(
  latestPer(actions.articleReactionsLoad, ofArticle, loadComments, ({ error }, { payload }) =>
    actions.articleReactionsLoadFailure({ articleId: payload.articleId, error }),
  ),
  latestPer(
    actions.postCommentArticle,
    ofArticle,
    load(api.apiCommentArticle, actions.postCommentArticleSuccess),
    actions.postCommentArticleFail,
  ),
  latestPer(
    actions.deleteCommentArticle,
    ofComment,
    load(api.apiDeleteCommentArticle, actions.deleteCommentArticleSuccess),
    actions.deleteCommentArticleFail,
  ),
  latestPer(
    actions.updateCommentArticle,
    ofComment,
    load(api.apiUpdateCommentArticle, actions.updateCommentArticleSuccess),
    actions.updateCommentArticleFail,
  ),
);
