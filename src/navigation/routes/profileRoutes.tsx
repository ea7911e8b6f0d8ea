import { t } from '@/core/texts/translate';

import { ComingPage } from '../ComingPage';
import { screen } from '../screen';
import type { Entries } from './entries';

export type ProfilePageParams = {
  MyProfile: undefined;
  Setting: undefined;
};

export const profilePages: Entries<ProfilePageParams> = {
  MyProfile: { screen: ComingPage, options: { title: t('MY_PROFILE.PROFILE') } },
  Setting: { screen: screen(() => import('@/profile/settings/SettingScreen')), options: { title: t('SETTING.TITLE') } },
};

export type ProfileParams = {
  EditProfileInfo: undefined;
  AddProfilePicture: undefined;
  EditAccountType: undefined;
  NotificationSettings: undefined;
  ReportBug: undefined;
};

export const profileRoutes: Entries<ProfileParams> = {
  EditProfileInfo: { screen: ComingPage, options: { title: t('MY_PROFILE.EDIT_TITLE') } },
  AddProfilePicture: { screen: ComingPage, options: { title: t('ADD_PROFILE_PICTURE.TITLE') } },
  EditAccountType: { screen: ComingPage },
  NotificationSettings: { screen: ComingPage, options: { title: t('SETTING.NOTIFICATIONS') } },
  ReportBug: { screen: ComingPage, options: { title: t('SETTING.REPORT_A_PROBLEM') } },
};

/** Also open to those who are not signed in. */
export type AccessibilityParams = {
  AccessibilitySetting: undefined;
};

export const accessibilityRoutes: Entries<AccessibilityParams> = {
  AccessibilitySetting: { screen: ComingPage, options: { title: t('SETTING.ACCESSIBILITY') } },
};
