/*
 * Connects the comment actions with the API. Each watcher takes a request, a key that keeps
 * requests apart, the work to do and what to do on failure. Only loading needs a saga of its own,
 * because its records are split before they are stored.
 */
import { put } from 'typed-redux-saga';

import { entitiesUpdate } from '@/core/entities/entities';
import { entitySchemas, splitRecords } from '@/core/entities/entitySchemas';
import { answer, refused } from '@/core/store/request';
import { ask, latestPer, watcher } from '@/core/store/watcher';

import * as actions from './commentArticleActions';
import { commentArticleApi as api } from './commentArticleApi';

const ofArticle = ({ payload }: { payload: { articleId: number } }) => payload.articleId;
/**
 * Deleting comments 5 and 6 of one article gives two keys, so neither request displaces the other.
 */
const ofComment = ({ payload }: { payload: { communityId: number } }) => payload.communityId;

function* loadComments({ payload }: ReturnType<typeof actions.articleReactionsLoad>) {
  const { data, canLoadMore } = yield* ask(api.apiListCommentArticle, payload);
  const { entities, keys } = splitRecords(data, entitySchemas.reaction);
  // The records must be stored before the keys are announced, or the list would for a moment hold
  // keys without a record.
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
    answer(api.apiCommentArticle, actions.postCommentArticleSuccess),
    refused(),
  ),
  latestPer(
    actions.deleteCommentArticle,
    ofComment,
    answer(api.apiDeleteCommentArticle, actions.deleteCommentArticleSuccess),
    refused(),
  ),
  latestPer(
    actions.updateCommentArticle,
    ofComment,
    answer(api.apiUpdateCommentArticle, actions.updateCommentArticleSuccess),
    refused(),
  ),
);
