/*
 * Turns the comment requests into HTTP calls and brings each answer into the form the saga
 * expects. Listing goes through handlePage, posting and deleting through handleCounts, and an
 * update is unwrapped here.
 */
import { api } from '@/core/config/api';
import { apiVersion } from '@/core/config/apiVersion';
import { ApiClient } from '@/core/http/apiClient';
import { type ApiResult, handleApiResolve, handlePage } from '@/core/http/apiResult';

import type { CommunityActivity } from '../records/articleTypes';
import { handleCounts } from '../records/handleCounts';
import type { CommentEdit, CommentId, CommentPageRequest, CommentRequest } from './commentArticleActions';

const commentPath = '/v2/community/activities/comment';

export const commentArticleApi = {
  // Number() lets nothing but a number into the path: "8" becomes 8, and other text becomes NaN.
  apiListCommentArticle: ({ articleId, pageNumber }: CommentPageRequest) =>
    handlePage<CommunityActivity>(
      ApiClient.get(`/v2/articles/${Number(articleId)}/article-reactions-formatted`, {
        versionAPI: apiVersion.apiListCommentArticle,
        page: pageNumber,
        limit: api.itemPerPage,
      }),
    ),
  apiCommentArticle: ({ articleId, communityFeedback }: CommentRequest) =>
    handleCounts(ApiClient.post(commentPath, { articleId, communityFeedback }), { articleId }),
  // The ids are handed on beside the request, because the success action must name the article and
  // the comment.
  apiDeleteCommentArticle: ({ articleId, communityId }: CommentId) =>
    handleCounts(ApiClient.delete(`${commentPath}/${Number(communityId)}`), { articleId, communityId }),
  apiUpdateCommentArticle: async (edit: CommentEdit): Promise<ApiResult<CommunityActivity>> => {
    // The server wraps the changed comment in `communityActivity`; callers get the bare record.
    const { data, err } = await handleApiResolve<{ communityActivity: CommunityActivity }>(
      ApiClient.put(commentPath, edit),
    );
    // The error is looked at first, since `data` can be read only when there is none.
    return err ? { err } : { data: data.communityActivity };
  },
};
