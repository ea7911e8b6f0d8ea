/*
 * Posts an article's share to the server, passes the reply through handleCounts and announces the
 * result with the success action.
 */
import { ApiClient } from '@/core/http/apiClient';
import { answer, refused } from '@/core/store/request';
import { latestPer, watcher } from '@/core/store/watcher';

import { handleCounts } from '../records/handleCounts';
import * as actions from './shareCountingActions';

const apiShareCounting = ({ articleId }: { articleId: number }) =>
  handleCounts(ApiClient.post('/v2/community/activities/share', { articleId }), { articleId });

/**
 * The key is the article's id, so shares of articles 7 and 8 are told apart.
 */
export const shareCountingSaga = watcher(
  latestPer(
    actions.shareCounting,
    ({ payload }) => payload.articleId,
    answer(apiShareCounting, actions.shareCountSuccess),
    refused(),
  ),
);
