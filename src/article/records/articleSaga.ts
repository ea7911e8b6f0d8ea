/*
 * Runs the requests for opening, saving, removing and sharing articles and turns their answers
 * into success or failure actions. A loaded article is split into entity records, which enter the
 * store before success is announced and the caller's `cb` runs. A screen opened from that callback
 * therefore finds its record in place.
 */
import { put } from 'typed-redux-saga';

import { entitiesUpdate } from '@/core/entities/entities';
import { entitySchemas, splitRecords } from '@/core/entities/entitySchemas';
import { answer, refused } from '@/core/store/request';
import { ask, latest, latestPer, watcher } from '@/core/store/watcher';

import * as actions from './articleActions';
import { articleApi as api } from './articleApi';

/**
 * The callback comes last and gets the record's key along with the entry as the server sent it.
 */
function* loadArticle({ payload: { slug, cb } }: ReturnType<typeof actions.articleLoad>) {
  const entry = yield* ask(api.apiArticle, slug);
  const { entities, keys } = splitRecords([entry], entitySchemas.article);
  const [data = ''] = keys;
  yield* put(entitiesUpdate(entities));
  yield* put(actions.articleLoadSuccess({ data }));
  cb?.(data, entry);
}

function* unSaveArticle({ payload }: ReturnType<typeof actions.articleUnSave>) {
  const removed = yield* ask(api.apiUnSaveArticle, payload);
  // The server's topic goes first, then the one from the request, so the success action carries a
  // text even if both are missing.
  const topic = removed.topic ?? payload.topic ?? '';
  yield* put(actions.articleUnSaveSuccess({ ...removed, topic, itemRemain: payload.itemRemain }));
}

export const articleSaga = watcher(
  latestPer(
    actions.articleLoad,
    // Of the articles that wait to be opened the last tap counts; open readers load side by side.
    ({ payload }) => (payload.cb ? 'opening' : payload.slug),
    loadArticle,
    ({ error }, { payload }) => {
      // The caller gets the plain message, while the returned action carries the whole error.
      payload.onFail?.(error.message);
      return actions.articleLoadFailure({ error });
    },
  ),
  latest(
    actions.articleSave,
    answer(api.apiSaveArticle, (saved, { isParent }) => actions.articleSaveSuccess({ ...saved, isParent })),
    refused(actions.articleSaveFailure),
  ),
  latest(actions.articleUnSave, unSaveArticle, actions.articleUnSaveFailure),
  latest(actions.shareArticleWithLinkToEmail, answer(api.apiSharingArticleWithLinkToEmail), refused()),
);
