import { t } from '@/core/texts/translate';

import { ComingPage } from '../ComingPage';
import { screen } from '../screen';
import type { Entries } from './entries';

/** The screens of a member who is not signed in. */
export type AuthParams = {
  Login: undefined;
  SignUp: undefined;
  ResetPassword: undefined;
  /** The display-name step that ends every sign-up. */
  PrivatePolicy: undefined;
  EnterEmailSignUp: undefined;
  SignUpFennicTest: undefined;
};

export const authRoutes: Entries<AuthParams> = {
  Login: { screen: screen(() => import('@/auth/login/LoginScreen')), options: { headerShown: false } },
  SignUp: { screen: ComingPage, trackedName: 'Sign up' },
  ResetPassword: { screen: ComingPage, trackedName: 'Reset password' },
  PrivatePolicy: { screen: ComingPage, trackedName: 'Private policy' },
  EnterEmailSignUp: { screen: ComingPage, trackedName: 'Sign up' },
  SignUpFennicTest: { screen: ComingPage },
};

/** The screens of passwords and onboarding for a member who is signed in. */
export type AccountParams = {
  ChangePassword: undefined;
};

export const accountRoutes: Entries<AccountParams> = {
  ChangePassword: { screen: ComingPage, options: { title: t('CHANGE_PASSWORD.TITLE') } },
};
