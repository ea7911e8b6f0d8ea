import { useAppDispatch } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { useNav } from '@/navigation/useNav';
import { showDialog } from '@/platform/dialog';
import { showFailure } from '@/ui/hooks/useFailureAlert';

import { loginData } from '../login/loginData';
import { signUpSocialAction } from './signUpActions';
import type { SignUpRequest } from './signUpTypes';

/** Gives what ends every sign-up: with the display name the account is made. */
export const useFinishSignUp = (request: SignUpRequest) => {
  const dispatch = useAppDispatch();
  const { isFocused, navigate } = useNav();
  const { email = '', userPassword: password = '' } = request.payload;

  const onFail = (error: Error) => {
    if (!isFocused()) return;
    if (!error.message.includes(t('ERROR_MESSAGE.userName', { s: email }))) return showFailure(error);
    showDialog('Sign up failed', t('ERROR_MESSAGE.accountAlreadyExists', { email }), [
      { text: t('GLOBAL.CANCEL'), style: 'cancel' },
      { text: t('LOGIN.LOG_IN'), onPress: () => navigate('Login') },
    ]);
  };

  return (displayName?: string) => {
    void loginData.keep({ email, password, remember: !!request.remember });
    const payload = { ...request.payload, displayName, userRole: 'Patient', fromUI: 'SIGNUP_DISPLAY_NAME' } as const;
    dispatch(signUpSocialAction({ ...request, payload, onFail }));
  };
};
