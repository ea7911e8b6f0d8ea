import { useAccountWatcher } from '@/auth/session/useAccountWatcher';
import { useRealtimeCounters } from '@/feed/newsFeed/useRealtimeCounters';

import { useRealtimeSession } from './useRealtimeSession';

/** Keeps the store in step with what happens elsewhere, as long as the member is signed in. */
export function RealtimeRoot({ userId }: { userId: number }) {
  return useRealtimeSession() && <Listeners userId={userId} />;
}

/** Stands only while the database can be followed, so nobody listens too early or too long. */
function Listeners({ userId }: { userId: number }) {
  useRealtimeCounters(userId);
  useAccountWatcher(userId);
  return null;
}
