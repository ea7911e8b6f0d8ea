/*
 * Holds two realtime subscriptions for one user while the component is mounted and turns their
 * news into store actions. Community posts bring their counts with them, while a recommendation
 * only sets off a request for the count of articles.
 */
import { useEffect } from 'react';

import { changesOnly, RealtimeService } from '@/chat/realtime/RealtimeService';
import { setCountNewPostCommunity } from '@/community/wall/socialWallActions';
import { useAppDispatch } from '@/core/store/hooks';

import { getCountNewArticle } from './newsFeedActions';

/** Counts new posts and new articles as they appear. */
export const useRealtimeCounters = (userId: number) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const ends = [
      RealtimeService.subscribeCountNewPostCommunity(
        userId,
        changesOnly((counts) => counts && dispatch(setCountNewPostCommunity(counts))),
      ),
      RealtimeService.subscribeRecommendation(
        userId,
        changesOnly(() => dispatch(getCountNewArticle())),
      ),
    ];
    // When userId changes, React runs this before the effect starts again, so the old user's
    // subscriptions end first.
    return () => {
      for (const end of ends) end();
    };
  }, [userId, dispatch]);
};
