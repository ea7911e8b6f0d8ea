import { Platform } from 'react-native';

import { api } from '@/core/config/api';

import type { SocialAccount, SocialProvider } from './socials';

type TestAccount = SocialAccount & { title: string };

/** Offers the accounts that the development server knows of a service. */
const choose = async (type: string) => {
  const response = await fetch(`${api.baseURL}/dev/accounts/${type}`);
  const accounts: TestAccount[] = (await response.json()).data;
  const { ActionSheet } = await import('@/ui/overlays/ActionSheet');
  return new Promise<SocialAccount | null>((chosen) =>
    ActionSheet.show(
      { title: 'Test accounts', data: accounts.map(({ title }) => title) },
      (index) => chosen(accounts[index] ?? null),
      () => chosen(null),
    ),
  );
};

const provider = (type: string, isOffered = true): SocialProvider => ({
  isOffered,
  signIn: () => choose(type),
  signOut: async () => undefined,
});

const isAppleDevice = Platform.OS === 'ios' || /iPhone|iPad|Macintosh/.test(globalThis.navigator?.userAgent ?? '');

/** Stand in for the three services in browsers and in development builds. */
export const testSocials = {
  facebook: provider('facebook'),
  google: provider('google'),
  apple: provider('apple', isAppleDevice),
};
