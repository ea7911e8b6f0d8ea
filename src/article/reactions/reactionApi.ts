/*
 * Pairs each reaction request with its article: the pending call goes to handleCounts together
 * with the articleId, since the path of a delete carries only the communityId.
 */
import { ApiClient } from '@/core/http/apiClient';

import { handleCounts } from '../records/handleCounts';
import type { DeleteReactionRequest, ReactionRequest } from './reactionActions';

export const reactionApi = {
  apiReaction: ({ articleId, communityFeedback }: ReactionRequest) =>
    handleCounts(ApiClient.post('/v2/community/activities/react', { articleId, communityFeedback }), { articleId }),
  apiDeleteReaction: ({ articleId, communityId }: DeleteReactionRequest) =>
    handleCounts(ApiClient.delete(`/v2/community/activities/react/${Number(communityId)}`), { articleId }),
};
