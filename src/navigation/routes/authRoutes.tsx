import type { SignUpRequest } from '@/auth/signUp/signUpTypes';
import { t } from '@/core/texts/translate';

import { screenHeader } from '../headerOptions';
import { screen } from '../screen';
import type { Entries } from './entries';

/** What the steps before have gathered. */
interface SignUpStepParams {
  request: SignUpRequest;
}

/** The screens of a member who is not signed in. */
export type AuthParams = {
  Login: undefined;
  SignUp: undefined;
  ResetPassword: undefined;
  /** The display-name step that ends every sign-up. */
  PrivatePolicy: SignUpStepParams;
  EnterEmailSignUp: SignUpStepParams;
  SignUpFennicTest: SignUpStepParams;
};

export const authRoutes: Entries<AuthParams> = {
  Login: { screen: screen(() => import('@/auth/login/LoginScreen')), options: { headerShown: false } },
  SignUp: { screen: screen(() => import('@/auth/signUp/SignUpScreen')), trackedName: 'Sign up' },
  ResetPassword: {
    screen: screen(() => import('@/auth/password/ResetPasswordScreen')),
    trackedName: 'Reset password',
    options: {
      ...screenHeader,
      headerTransparent: false,
      headerTintColor: undefined,
      title: t('RESET_PASSWORD.RESET_PASSWORD'),
    },
  },
  PrivatePolicy: { screen: screen(() => import('@/auth/signUp/PrivatePolicyScreen')), trackedName: 'Private policy' },
  EnterEmailSignUp: { screen: screen(() => import('@/auth/signUp/EnterEmailSignUpScreen')), trackedName: 'Sign up' },
  SignUpFennicTest: { screen: screen(() => import('@/auth/signUp/SignUpFennicTestScreen')) },
};

/** What a new member sees before the application, in editions that introduce it. */
export type OnboardingParams = {
  Onboarding: undefined;
};

export const onboardingRoutes: Entries<OnboardingParams> = {
  Onboarding: { screen: screen(() => import('@/auth/onboarding/OnboardingScreen')) },
};

/** The page of a signed-in member's password. */
export type AccountParams = {
  ChangePassword: undefined;
};

export const accountRoutes: Entries<AccountParams> = {
  ChangePassword: {
    screen: screen(() => import('@/auth/password/ChangePasswordScreen')),
    options: { title: t('CHANGE_PASSWORD.TITLE') },
  },
};
