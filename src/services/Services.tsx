/*
 * Starts the work that needs no screen of its own: deep links for everybody, and push messages,
 * counts, prompts and the realtime connection for a signed-in member. The member's share is a
 * separate component because hooks may not be called under a condition; mounting it starts them.
 */
import { RealtimeRoot } from '@/chat/realtime/RealtimeRoot';
import { isRealtimeOffered } from '@/chat/realtime/RealtimeService';
import { isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { useAppSelector } from '@/core/store/hooks';

import { useDeepLinks } from './links/useDeepLinks';
import { useFreshCounts } from './notifications/useFreshCounts';
import { UpdateAppPrompt } from './prompts/UpdateAppPrompt';
import { useForcedUpdate } from './prompts/useForcedUpdate';
import { useRatingSessions } from './prompts/useRatingSessions';
import { MessageBanner } from './push/MessageBanner';
import { useDeviceRegistration } from './push/useDeviceRegistration';
import { usePushMessages } from './push/usePushMessages';

/** What runs beside the screens. It is loaded after the first of them. */
export default function Services() {
  const userId = useAppSelector((state) => state.login.key?.user.userId);
  // Called outside the member's part, so that a link opened before the sign-in is noticed too.
  useDeepLinks();
  return (
    <>
      {userId && <MemberServices key={userId} userId={userId} />}
      {isGetProjectConfig(flags.projectShowUpdateApp) && <UpdateAppPrompt />}
    </>
  );
}

/**
 * The caller uses the user id as key, so another member gets a new instance and no state is
 * carried over.
 */
function MemberServices({ userId }: { userId: number }) {
  useRatingSessions();
  useForcedUpdate();
  useDeviceRegistration();
  usePushMessages();
  useFreshCounts();
  return (
    <>
      <MessageBanner />
      {isRealtimeOffered && <RealtimeRoot userId={userId} />}
    </>
  );
}
