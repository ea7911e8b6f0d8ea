/*
 * Fetches the community counts that `socialWallSaga` loads and the `socialWall` slice then keeps.
 */
import { ApiClient } from '@/core/http/apiClient';
import { handleFunction } from '@/core/http/apiResult';

import type { CommunityCounts } from './socialWallActions';

export const socialWallApi = {
  apiCountNewPost: () => handleFunction<CommunityCounts>(ApiClient.get('/v2/resources/community/new-post/count')),
};
