import { type ApiReply, type ApiResult, handleApiResolve } from '@/core/http/apiResult';

import type { ArticleActivityCounts } from './articleTypes';

/** The reply to what a member did with an article: its new counts. Whose counts they are only the request knows. */
export const handleCounts = async <Ids extends { articleId: number }>(
  pending: Promise<ApiReply>,
  ids: Ids,
): Promise<ApiResult<ArticleActivityCounts & Ids>> => {
  const { data, err } = await handleApiResolve<ArticleActivityCounts>(pending);
  return err ? { err } : { data: { ...data, ...ids } };
};
