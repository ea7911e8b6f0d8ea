import { createSelector } from 'reselect';

import type { RootState } from '@/core/start/rootReducer';
import { createErrorSelector, createLoadingSelector } from '@/core/store/requestState';

/** The list's keys and how its last page request went. Each row reads its own record. */
export const notificationListSelector = createSelector(
  [
    (state: RootState) => state.notifications,
    createLoadingSelector(['NOTIFICATIONS_LOAD']),
    createErrorSelector(['NOTIFICATIONS_LOAD']),
  ],
  (notifications, loading, error) => ({ ...notifications, loading, error }),
);
