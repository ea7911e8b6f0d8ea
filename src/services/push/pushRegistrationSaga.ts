/*
 * Keeps the server informed of the token under which this device can be reached. A registered
 * token is turned into a registration request. A token check that fails leads to a renewal, which
 * registers a fresh token and so ends in that same request. The steps are joined by actions, not
 * by direct calls, so each can also be started from outside.
 */
import { Platform } from 'react-native';
import { call, put, select } from 'typed-redux-saga';

import * as actions from '@/core/session/app';
import { getDeviceToken } from '@/core/session/getDeviceToken';
import type { RootState } from '@/core/start/rootReducer';
import { ask, keepOnLogout, latest, load, watcher } from '@/core/store/watcher';
import { device } from '@/platform/device';
import { push } from '@/platform/push';

import { pushApi as api } from './pushApi';

/** Each new token goes to the server: with the one before it no message would arrive. */
function* tellServer({ payload: { deviceId, fcmToken } }: ReturnType<typeof actions.registerToken>) {
  // Goes through an action so that the watcher below reports success or failure to the store,
  // where `useDeviceRegistration` looks for an error to retry.
  yield* put(
    actions.registerNotification({
      uniqueDeviceId: deviceId,
      registrationToken: fcmToken,
      osName: Platform.OS,
      appVersion: device.version,
      buildVersion: device.build,
    }),
  );
}

/** Its failure is nobody's concern: the member leaves all the same. */
const unregister = keepOnLogout(function* ({ payload }: ReturnType<typeof actions.unregisterNotification>) {
  yield* call(api.unregisterNotification, payload);
});

function* checkToken({ payload }: ReturnType<typeof actions.checkNotificationToken>) {
  // The success action is reached only when the request has come back well; a failure becomes
  // `checkNotificationTokenFailure`, which sets off `renewToken`.
  yield* ask(api.checkNotificationTokenValidApi, payload);
  yield* put(actions.checkNotificationTokenSuccess());
}

/** A token that serves no more gives way to a new one. */
function* renewToken() {
  // Without a connection the failed check says nothing about the token, so the present one is
  // kept.
  const { isConnected } = yield* select((state: RootState) => state.network);
  if (!isConnected) return;
  // The old token is deleted before a new one is asked for. A failed deletion is swallowed, so
  // that the registration still goes ahead.
  yield* call(() => push.deleteToken().catch(() => undefined));
  yield* put(actions.registerToken(yield* call(getDeviceToken)));
}

export const pushRegistrationSaga = watcher(
  latest(actions.registerToken, tellServer),
  latest(
    actions.registerNotification,
    load(api.registerNotification, actions.registerNotificationSuccess),
    actions.registerNotificationFail,
  ),
  latest(actions.unregisterNotification, unregister),
  latest(actions.checkNotificationToken, checkToken, actions.checkNotificationTokenFailure),
  latest(actions.checkNotificationTokenFailure, renewToken),
  latest(actions.markOpenInApp, function* ({ payload }) {
    yield* call(api.apiMarkOpenInApp, payload);
  }),
);
