/*
 * Frames the display name form as a page of its own, with the request taken from the route. The
 * form does the submitting, and this screen only shows the progress. Editions with the matching
 * flag also offer a way to the login.
 */
import { isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { useAppSelector } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { navigate } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/routes';

import { LayoutLogin } from '../login/LayoutLogin';
import { LinkLine } from '../login/LinkLine';
import { VelmoraBanner } from '../login/VelmoraBanner';
import { DisplayNameStep } from './DisplayNameStep';

/** The last step of a sign-up. */
export default function PrivatePolicyScreen({ route }: ScreenProps<'PrivatePolicy'>) {
  // Read from the store because the form below keeps its submission to itself and passes no
  // progress up.
  const isLoading = useAppSelector((state) => state.signUp.isLoading);
  return (
    <LayoutLogin hasBackButton isLoading={isLoading}>
      <VelmoraBanner />
      <DisplayNameStep request={route.params.request} />
      {isGetProjectConfig(flags.projectShowLinkLoginInSignUpPage) && (
        <LinkLine
          text={t('DASHBOARD_LOGIN.ALL_READY_HAVE_ACCOUNT')}
          link={t('LOGIN.LOG_IN')}
          hint={t('SIGN_UP.NAVIGATE_TO_LOGIN')}
          onPress={() => navigate('Login')}
        />
      )}
    </LayoutLogin>
  );
}
