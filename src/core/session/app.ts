import type { Reducer } from 'redux';

import { createAction, payload } from '@/core/store/action';
import { createSliceReducer } from '@/core/store/reducer';
import type { Orientation } from '@/platform/orientation';

/** What makes the server send push messages to this device, or end them. */
export interface NotificationRegistration {
  uniqueDeviceId: string;
  registrationToken: string;
  osName?: string;
  appVersion?: string;
  buildVersion?: string;
}

const error = ({ error }: { error: Error }) => ({ error });

export const registerToken = createAction('REGISTER_DEVICE_TOKEN', payload<{ deviceId: string; fcmToken: string }>());
export const registerNotification = createAction('REGISTER_NOTIFICATION', payload<NotificationRegistration>());
export const registerNotificationSuccess = createAction('REGISTER_NOTIFICATION_SUCCESSFUL');
export const registerNotificationFail = createAction('REGISTER_NOTIFICATION_FAIL', error);
export const unregisterNotification = createAction('UNREGISTER_NOTIFICATION', payload<NotificationRegistration>());
/** Asks the server whether messages still reach this token. */
export const checkNotificationToken = createAction('CHECK_NOTIFICATION_TOKEN', payload<string>());
export const checkNotificationTokenSuccess = createAction('CHECK_NOTIFICATION_TOKEN_SUCCESS');
export const checkNotificationTokenFailure = createAction(
  'CHECK_NOTIFICATION_TOKEN_FAILURE',
  payload<{ error: Error }>(),
);
export const changeOrientation = createAction('ORIENTATION_CHANGE', payload<Orientation>());
/** A link in an e-mail has opened the application for this member. */
export const markOpenInApp = createAction('MARK_OPEN_IN_APP', payload<number>());

interface AppState {
  /** What the push service knows this device by; empty until it has told. */
  deviceId: string;
  fcmToken: string;
  /** Why the server could not be told of this device. */
  registerNotificationError: string;
  /** Why the token was found dead; it is looked at again when the member comes back. */
  errorToken: string;
  orientation: Orientation;
}

const initial: AppState = {
  deviceId: '',
  fcmToken: '',
  registerNotificationError: '',
  errorToken: '',
  orientation: 'PORTRAIT',
};

const slice = createSliceReducer(initial, (on) => {
  on(registerToken, (state, { payload }) => ({
    deviceId: payload.deviceId || state.deviceId,
    fcmToken: payload.fcmToken || state.fcmToken,
  }));
  on([registerNotification, unregisterNotification], () => ({ registerNotificationError: '' }));
  on(registerNotificationFail, (_, { error }) => ({ registerNotificationError: error.message }));
  on(changeOrientation, (_, { payload }) => ({ orientation: payload }));
  on(checkNotificationTokenSuccess, () => ({ errorToken: '' }));
  on(checkNotificationTokenFailure, (_, { payload }) => ({ errorToken: payload.error.message }));
});

/** The device in the hands of this member. Every action gives a new state, so that every view reads the store again. */
export const app: Reducer<AppState> = (state, action) => ({ ...slice(state, action) });
