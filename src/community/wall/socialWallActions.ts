import { createAction, payload } from '@/core/store/action';

/** What waits for the member in the community. */
export interface CommunityCounts {
  countNewPost?: number;
  countUnreadMessage?: number;
  /** Whether the wall offers the new posts, and in which words. */
  isShow: boolean;
  message: string;
}

export const getCountNewPostCommunity = createAction('COUNT_NEW_POST_COMMUNITY');
export const setCountNewPostCommunity = createAction('COUNT_NEW_POST_COMMUNITY_SUCCESS', payload<CommunityCounts>());
