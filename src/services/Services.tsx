import { isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { useAppSelector } from '@/core/store/hooks';

import { useDeepLinks } from './links/useDeepLinks';
import { UpdateAppPrompt } from './prompts/UpdateAppPrompt';
import { useRatingSessions } from './prompts/useRatingSessions';
import { MessageBanner } from './push/MessageBanner';
import { useDeviceRegistration } from './push/useDeviceRegistration';
import { usePushMessages } from './push/usePushMessages';

/** What runs beside the screens. It is loaded after the first of them. */
export default function Services() {
  const isSignedIn = useAppSelector((state) => !!state.login.key);
  useDeepLinks();
  return (
    <>
      {isSignedIn && <MemberServices />}
      {isGetProjectConfig(flags.projectShowUpdateApp) && <UpdateAppPrompt />}
    </>
  );
}

function MemberServices() {
  useRatingSessions();
  useDeviceRegistration();
  usePushMessages();
  return <MessageBanner />;
}
