/*
 * Registers the device's token at mount, when the platform hands out a different one, and after a
 * reconnect or resume if the last registration failed. All of these go through `register`, which
 * fetches the token, dispatches it and returns it. At mount and on resume the token may also be
 * checked with the server.
 */
import { useEffect, useEffectEvent } from 'react';

import { checkNotificationToken, registerToken } from '@/core/session/app';
import { getDeviceToken } from '@/core/session/getDeviceToken';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { push } from '@/platform/push';
import { useMount } from '@/ui/hooks/useMount';
import { useReconnect } from '@/ui/hooks/useReconnect';
import { useResume } from '@/ui/hooks/useResume';

/** Lets the server reach this device as long as the member is signed in. */
export const useDeviceRegistration = () => {
  const dispatch = useAppDispatch();
  const { fcmToken, errorToken, registerNotificationError } = useAppSelector((state) => state.app);

  const register = async () => {
    const token = await getDeviceToken();
    dispatch(registerToken(token));
    return token.fcmToken;
  };
  useMount(async () => {
    // The answer is not looked at: the token is registered even if permission is refused or asking
    // fails.
    await push.askPermission().catch(() => false);
    const token = await register();
    if (token) dispatch(checkNotificationToken(token));
  });

  // An effect event sees the current `fcmToken` although the effect subscribes only once; a token
  // that is already stored is ignored.
  const onRefresh = useEffectEvent((token: string) => token && token !== fcmToken && register());
  useEffect(() => push.onTokenRefresh((token) => void onRefresh(token)), []);

  const retry = () => {
    if (registerNotificationError) void register();
  };
  useReconnect(retry);
  useResume(() => {
    retry();
    if (errorToken) dispatch(checkNotificationToken(fcmToken));
  });
};
