/*
 * Describes the member's profile and settings in three tables, with each screen's code imported
 * through `screen`. The two pages of the first table become main tabs in tabs.tsx, the second
 * holds the forms and settings opened from elsewhere, and the third keeps accessibility apart so
 * that it can be registered without the others. Titles are translated once, when the module loads.
 */
import { t } from '@/core/texts/translate';

import { screen } from '../screen';
import type { Entries } from './entries';

export type ProfilePageParams = {
  MyProfile: undefined;
  Setting: undefined;
};

/**
 * tabs.tsx hands these entries to the bottom bar whole, so the titles given here are the titles of
 * those tabs.
 */
export const profilePages: Entries<ProfilePageParams> = {
  MyProfile: {
    screen: screen(() => import('@/profile/member/MyProfileScreen')),
    trackedName: 'Profile',
    options: { title: t('MY_PROFILE.TITLE') },
  },
  Setting: { screen: screen(() => import('@/profile/settings/SettingScreen')), options: { title: t('SETTING.TITLE') } },
};

export type ProfileParams = {
  /**
   * May be opened without parameters, so the screen has to cope with undefined as well as with an
   * object that lacks the field.
   */
  EditProfileInfo: { hasBorderDisplayName?: boolean } | undefined;
  AddProfilePicture: { userPhotoUrl?: string } | undefined;
  /**
   * `onCallBack` is required and is a function, which cannot be written into a link or a stored
   * state. Only running code can open this page, and it gets the answer as a string through the
   * call.
   */
  EditAccountType: { userType?: string; onCallBack: (answer: string) => void };
  NotificationSettings: undefined;
  ReportBug: undefined;
};

export const profileRoutes: Entries<ProfileParams> = {
  EditProfileInfo: {
    screen: screen(() => import('@/profile/edit/EditProfileInfoScreen')),
    trackedName: 'Edit profile',
    options: { title: t('MY_PROFILE.EDIT_TITLE') },
  },
  AddProfilePicture: {
    screen: screen(() => import('@/profile/edit/AddProfilePictureScreen')),
    trackedName: 'Add profile picture',
    options: { title: t('ADD_PROFILE_PICTURE.TITLE') },
  },
  EditAccountType: {
    screen: screen(() => import('@/profile/member/EditAccountTypeScreen')),
    trackedName: 'Edit member type',
    options: { title: t('MY_PROFILE.ACCOUNT_TYPE') },
  },
  NotificationSettings: {
    screen: screen(() => import('@/profile/settings/NotificationSettingsScreen')),
    trackedName: 'Notification settings',
    options: { title: t('NOTIFICATION_SETTING.TITLE') },
  },
  ReportBug: {
    screen: screen(() => import('@/profile/settings/ReportBugScreen')),
    trackedName: 'Report a problem',
    options: { title: t('REPORT_BUG.TITLE') },
  },
};

/** Also open to those who are not signed in. */
export type AccessibilityParams = {
  AccessibilitySetting: undefined;
};

export const accessibilityRoutes: Entries<AccessibilityParams> = {
  AccessibilitySetting: {
    screen: screen(() => import('@/profile/accessibility/AccessibilitySettingScreen')),
    trackedName: 'Accessibility settings',
    options: { title: t('SETTING.ACCESSIBILITY') },
  },
};
