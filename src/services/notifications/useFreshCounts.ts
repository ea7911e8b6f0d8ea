import { getCountNewPostCommunity } from '@/community/wall/socialWallActions';
import { useAppDispatch } from '@/core/store/hooks';
import { getCountNewArticle } from '@/feed/newsFeed/newsFeedActions';
import { findOpenParams } from '@/navigation/NavigationService';
import { useResume } from '@/ui/hooks/useResume';

import { notificationsCheck } from './notificationsActions';

/** Counts anew what may have arrived while the member was elsewhere. */
export const useFreshCounts = () => {
  const dispatch = useAppDispatch();
  useResume(() => {
    // An open chat room counts by itself, when its messages are read.
    if (!findOpenParams('ChatDetail')) dispatch(notificationsCheck());
    dispatch(getCountNewArticle());
    dispatch(getCountNewPostCommunity());
  });
};
