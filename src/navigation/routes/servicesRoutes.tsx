/*
 * Describes the routes that serve the whole application: notifications, the media viewer, the
 * gallery of components and the month picker. They stand in three tables so that ordinary pages,
 * the gallery and the modal can be registered apart. The media viewer and the picker take their
 * parameter types from the components themselves, so a change there reaches the callers.
 */
import { t } from '@/core/texts/translate';
import type { MonthYearPickerParams } from '@/ui/inputs/MonthYearPicker';
import type { MediaViewParams } from '@/ui/media/MediaView';

import { GalleryPage } from '../GalleryPage';
import { screen } from '../screen';
import type { Entries } from './entries';

export type ServicesParams = {
  Notifications: undefined;
  ResetRateInApp: undefined;
  /**
   * Its entry hides the header, so no arrow is drawn and the screen has to offer the way back
   * itself.
   */
  MediaView: MediaViewParams;
};

export const servicesRoutes: Entries<ServicesParams> = {
  Notifications: {
    screen: screen(() => import('@/services/notifications/NotificationsScreen')),
    options: { title: t('SETTING.NOTIFICATIONS') },
  },
  ResetRateInApp: {
    screen: screen(() => import('@/services/prompts/ResetRateInAppScreen')),
    options: { title: 'Reset rate the app (test)' },
  },
  MediaView: {
    screen: screen(() => import('../MediaViewScreen')),
    trackedName: 'Media view',
    options: { animation: 'slide_from_bottom', headerShown: false },
  },
};

/** The shared components for those who build with them; open to everyone in development. */
export type GalleryParams = {
  Gallery: undefined;
};

export const galleryRoutes: Entries<GalleryParams> = {
  Gallery: { screen: GalleryPage, options: { title: 'Components' } },
};

/** Opens above the screen below, which stays in sight. */
export type PickerParams = {
  MonthYearPicker: MonthYearPickerParams;
};

/**
 * The empty tracked name keeps the picker out of the analytics; leaving it out would report the
 * route's name.
 */
export const pickerModals: Entries<PickerParams> = {
  MonthYearPicker: { screen: screen(() => import('../MonthYearPickerScreen')), trackedName: '' },
};
