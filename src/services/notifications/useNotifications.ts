/*
 * Loads the notification list page by page: page 0 on mount, on refresh and on EVENT_BLOCK_USER,
 * the next one on demand. Results come back through the store, while the page last asked for is
 * local state.
 */
import { useState } from 'react';

import { useAppEvent } from '@/core/session/AppEventBus';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useMount } from '@/ui/hooks/useMount';

import { notificationsLoad, notificationsRead } from './notificationsActions';
import { notificationListSelector } from './notificationsSelectors';

/** What the list of notifications shows and does. */
export const useNotifications = () => {
  const dispatch = useAppDispatch();
  const { data, total, canLoadMore, loading, error } = useAppSelector(notificationListSelector);
  const [pageNumber, setPageNumber] = useState(0);

  const loadPage = (page: number) => {
    setPageNumber(page);
    dispatch(notificationsLoad({ pageNumber: page }));
  };
  const refresh = () => loadPage(0);
  useMount(refresh);
  useAppEvent('EVENT_BLOCK_USER', refresh);

  // That page number tells a refresh from loading more. markAllRead is undefined while the list is
  // empty, loading or failed.
  return {
    data,
    loading: !!loading,
    error,
    canLoadMore,
    isRefreshing: loading && pageNumber === 0,
    refresh,
    loadMore: () => loadPage(pageNumber + 1),
    markAllRead: total > 0 && !loading && !error ? () => dispatch(notificationsRead('all')) : undefined,
  };
};
