/*
 * Loads the articles listed under the open one and reports the outcome as a success or failure
 * action.
 */
import { ApiClient } from '@/core/http/apiClient';
import { handleFunction } from '@/core/http/apiResult';
import { latest, load, watcher } from '@/core/store/watcher';

import * as actions from './otherNewArticleForMeActions';

/**
 * Asks for the first page of three, and sends the open article's id as excludeId.
 */
const apiGetOtherNewArticleForMe = ({ articleId }: { articleId: number }) =>
  handleFunction<actions.RelatedArticle[]>(
    ApiClient.get('/v2/articles/reading-left-side-bar', { limit: 3, page: 0, excludeId: articleId }),
  );

export const otherNewArticleForMeSaga = watcher(
  latest(
    actions.getOtherNewArticleForMe,
    load(apiGetOtherNewArticleForMe, actions.getOtherNewArticleForMeSuccess),
    actions.getOtherNewArticleForMeFailure,
  ),
);
