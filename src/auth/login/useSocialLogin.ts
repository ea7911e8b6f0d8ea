import { getObjectAsyncStorage, setObjectAsyncStorage, storeName } from '@/core/session/storage';
import { t } from '@/core/texts/translate';
import { showDialog } from '@/platform/dialog';
import { type SocialAccount, socials } from '@/platform/socials';

import type { SocialLoginRequest, SocialType } from '../session/loginTypes';

export interface SocialLoginOptions {
  isSignUp?: boolean;
  /** Told the account that the member has chosen. */
  onAccount: (request: SocialLoginRequest) => void;
}

/** Apple tells a member's name only once, so the device remembers it. */
const appleName = async ({ displayName }: SocialAccount) => {
  if (!displayName) return (await getObjectAsyncStorage<SocialAccount>(storeName.appleAccountInfoName))?.displayName;
  await setObjectAsyncStorage(storeName.appleAccountInfoName, { displayName });
  return displayName;
};

/** Gives what a press on the button of a service does. */
export const useSocialLogin = ({ isSignUp, onAccount }: SocialLoginOptions) => {
  const showFailure = (type: SocialType, error: Error) => {
    const isRefused = error.message.startsWith('SERVER_ERROR: [code] 1675030');
    const n = t(isSignUp ? 'SOCIAL_LOGIN.SIGN_UP' : 'SOCIAL_LOGIN.SIGN_IN');
    // Google's failures often have a code alone.
    const text = type === 'google' ? JSON.stringify(error, ['code', 'message']) : error.message;
    showDialog(t('GLOBAL.ERROR'), isRefused ? t('SOCIAL_LOGIN.FB_CANNOT_LOGIN_ERROR', { n }) : text);
  };

  return async (type: SocialType) => {
    const account = await socials[type].signIn().catch((error) => showFailure(type, error));
    if (!account) return;
    const name = type === 'apple' && { displayName: (await appleName(account)) ?? '' };
    onAccount({ type, payload: { accessToken: account.token, ...name } });
  };
};
