/*
 * Keeps the latest community counts, as two plain numbers and as the whole answer.
 */
import { createSliceReducer } from '@/core/store/reducer';

import { type CommunityCounts, setCountNewPostCommunity } from './socialWallActions';

const communityCount: CommunityCounts = { isShow: false, message: '', countNewPost: 0, countUnreadMessage: 0 };
const initial = { countNewPostCommunity: 0, countUnreadMessage: 0, communityCount };

export const socialWall = createSliceReducer(initial, (on) => {
  // A count that the answer lacks becomes 0 here, while `communityCount` keeps the answer as it
  // came.
  on(setCountNewPostCommunity, (_, { payload }) => ({
    countNewPostCommunity: payload.countNewPost ?? 0,
    countUnreadMessage: payload.countUnreadMessage ?? 0,
    communityCount: payload,
  }));
});
