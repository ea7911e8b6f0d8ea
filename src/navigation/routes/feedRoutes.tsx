/*
 * Describes the feed's own page: its code is imported through `screen`, and tabs.tsx places it
 * first among the feed's tabs.
 */
import { t } from '@/core/texts/translate';

import { screen } from '../screen';
import type { Entries } from './entries';
import { icon } from './tabIcon';

export type FeedPageParams = {
  NewFeed: undefined;
};

export const feedPages: Entries<FeedPageParams> = {
  NewFeed: {
    screen: screen(() => import('@/feed/newsFeed/NewFeedScreen')),
    trackedName: 'New for me',
    options: { title: t('NEW_FEED.NEW_FOR_ME'), tabBarIcon: icon('user') },
  },
};
