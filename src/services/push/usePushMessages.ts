import { useEffect } from 'react';
import { AppState } from 'react-native';

import { getObjectAsyncStorage, setObjectAsyncStorage, storeName } from '@/core/session/storage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { type PushMessage, push } from '@/platform/push';
import {
  addNotificationMessage,
  navigateNotification,
  notificationsCheck,
} from '@/services/notifications/notificationsActions';
import { useResume } from '@/ui/hooks/useResume';

import { isAnnounced } from './isAnnounced';

/** The message whose tap started the application; the system names it again at later starts. */
const takeLaunchMessage = async () => {
  const message = await push.getLaunchMessage();
  if (!message?.id || message.id === (await getObjectAsyncStorage(storeName.launchMessage))) return;
  await setObjectAsyncStorage(storeName.launchMessage, message.id);
  return message;
};

/** While the application is closed, the messages themselves count on its icon. */
const showBadge = (total: number) => {
  if (AppState.currentState === 'active') push.setBadge(total).catch(() => false);
};

/** Announces what arrives while the member is here, and opens what was tapped. */
export const usePushMessages = () => {
  const dispatch = useAppDispatch();
  const total = useAppSelector((state) => state.notifications.total);
  useEffect(() => showBadge(total), [total]);
  useResume(() => showBadge(total));

  useEffect(() => {
    const receive = (message: PushMessage) => {
      if (!isAnnounced(message)) return;
      dispatch(notificationsCheck());
      dispatch(addNotificationMessage(message));
    };
    const open = (message?: PushMessage) => message && dispatch(navigateNotification(message.data));
    const stops = [push.onForegroundMessage(receive), push.onOpened(open)];
    takeLaunchMessage().then(open, () => undefined);
    push.createChannel('channelNotification', 'channelNotification').catch(() => undefined);
    return () => {
      for (const stop of stops) stop();
      // What is left was meant for the member who has just gone.
      push.clearDelivered().catch(() => undefined);
      push.setBadge(0).catch(() => false);
    };
  }, [dispatch]);
};
