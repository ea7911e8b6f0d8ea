import { getObjectAsyncStorage, setObjectAsyncStorage, storeName } from '@/core/session/storage';
import { useAppDispatch } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { useNav } from '@/navigation/useNav';
import { showDialog } from '@/platform/dialog';
import { type SocialAccount, socials } from '@/platform/socials';

import { loginSocialAccountAction } from '../session/loginActions';
import type { SocialType } from '../session/loginTypes';
import { showSignUpFailure } from '../signUp/showSignUpFailure';
import { signUpSocialAction } from '../signUp/signUpActions';
import { showLoginFailure } from './showLoginFailure';

/** Apple tells a member's name only once, so the device remembers it. */
const appleName = async ({ displayName }: SocialAccount) => {
  if (!displayName) return (await getObjectAsyncStorage<SocialAccount>(storeName.appleAccountInfoName))?.displayName;
  await setObjectAsyncStorage(storeName.appleAccountInfoName, { displayName });
  return displayName;
};

/** Gives what a press on the button of a service does. */
export const useSocialLogin = (isSignUp: boolean) => {
  const dispatch = useAppDispatch();
  const { isFocused } = useNav();

  const showDeviceFailure = (type: SocialType, error: Error) => {
    const isRefused = error.message.startsWith('SERVER_ERROR: [code] 1675030');
    const n = t(isSignUp ? 'SOCIAL_LOGIN.SIGN_UP' : 'SOCIAL_LOGIN.SIGN_IN');
    // Google's failures often have a code alone.
    const text = type === 'google' ? JSON.stringify(error, ['code', 'message']) : error.message;
    showDialog(t('GLOBAL.ERROR'), isRefused ? t('SOCIAL_LOGIN.FB_CANNOT_LOGIN_ERROR', { n }) : text);
  };

  return async (type: SocialType) => {
    const account = await socials[type].signIn().catch((error) => showDeviceFailure(type, error));
    if (!account) return;
    const payload = {
      accessToken: account.token,
      ...(type === 'apple' && { displayName: (await appleName(account)) ?? '' }),
    };
    const onFail = (error: Error) => isFocused() && (isSignUp ? showSignUpFailure : showLoginFailure)(error);
    dispatch(
      isSignUp
        ? signUpSocialAction({ type, payload: { ...payload, fromUI: 'SIGNUP_EMAIL' }, onFail })
        : loginSocialAccountAction({ type, payload, onFail }),
    );
  };
};
