import { isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { useAppSelector } from '@/core/store/hooks';

import { UpdateAppPrompt } from './prompts/UpdateAppPrompt';
import { useRatingSessions } from './prompts/useRatingSessions';

/** What runs beside the screens. It is loaded after the first of them. */
export default function Services() {
  const isSignedIn = useAppSelector((state) => !!state.login.key);
  return (
    <>
      {isSignedIn && <MemberServices />}
      {isGetProjectConfig(flags.projectShowUpdateApp) && <UpdateAppPrompt />}
    </>
  );
}

function MemberServices() {
  useRatingSessions();
  return null;
}
