/*
 * Prepares the last step of a sign-up: the returned function has the login data kept, then sends
 * the collected request with the display name, and a refusal ends in a dialog or the general
 * failure message.
 */
import { t } from '@/core/texts/translate';
import { navigate } from '@/navigation/NavigationService';
import { showDialog } from '@/platform/dialog';
import { showFailure } from '@/ui/hooks/useFailureAlert';

import { loginData } from '../login/loginData';
import type { SignUpRequest } from './signUpTypes';
import { useSignUpStep } from './useSignUpStep';

/** Gives what ends every sign-up: with the display name the account is made. */
export const useFinishSignUp = (request: SignUpRequest) => {
  const { send } = useSignUpStep();
  const { email = '', userPassword: password = '' } = request.payload;

  const showRefusal = (error: Error) => {
    // A taken address is recognised by the message alone, which must contain the translated phrase
    // with this very address.
    if (!error.message.includes(t('ERROR_MESSAGE.userName', { s: email }))) return showFailure(error);
    showDialog('Sign up failed', t('ERROR_MESSAGE.accountAlreadyExists', { email }), [
      { text: t('GLOBAL.CANCEL'), style: 'cancel' },
      { text: t('LOGIN.LOG_IN'), onPress: () => navigate('Login') },
    ]);
  };

  return (displayName?: string) => {
    // Not awaited, so the request does not wait for it. A missing address or password is passed as
    // an empty string.
    void loginData.keep({ email, password, remember: !!request.remember });
    // `displayName` stands after the spread and replaces an earlier one, even with undefined. `as
    // const` keeps `fromUI` a literal, as the request's type demands.
    const payload = { ...request.payload, displayName, userRole: 'Patient', fromUI: 'SIGNUP_DISPLAY_NAME' } as const;
    send({ ...request, payload }, showRefusal);
  };
};
