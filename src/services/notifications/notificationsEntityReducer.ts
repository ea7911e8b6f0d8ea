/*
 * Marks stored notifications as read by merging read and a zero count into their records. Marking
 * all acts on the request itself; marking one waits for the success action and finds its record by
 * uuid.
 */
import { changeRecord, createMapReducer } from '@/core/entities/mapReducer';

import { notificationsRead, notificationsReadSuccess } from './notificationsActions';
import type { NotificationEntry } from './notificationsTypes';

type Entries = Record<string, NotificationEntry>;

const asRead = { read: true, countNotification: 0 };

/** One notification counts as read when the server says so, all of them at once. */
export const notificationsEntityReducer = createMapReducer<'notifications'>((on) => {
  on(notificationsRead, (entries: Entries, { payload }) =>
    payload === 'all'
      ? Object.fromEntries(Object.entries(entries).map(([key, entry]) => [key, { ...entry, ...asRead }]))
      : entries,
  );
  on(notificationsReadSuccess, (entries: Entries, { payload: { notificationUuid } }) => {
    // changeRecord is handed notificationId, but the action is matched by uuid, hence the search;
    // without a match that id is undefined.
    const found = Object.values(entries).find(({ data }) => data.notificationUuid === notificationUuid);
    return changeRecord(entries, found?.notificationId, () => asRead);
  });
});
