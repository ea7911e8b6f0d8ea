/*
 * Joins the topics in the store with what the member has switched on the page, and gives the page
 * the list, its state and the functions to load, toggle and save. A switch stays in local state
 * until a save sends the differences to the store.
 */
import { useState } from 'react';
import { Platform } from 'react-native';

import { registerNotification } from '@/core/session/app';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { createErrorSelector, createLoadingSelector } from '@/core/store/requestState';
import { t } from '@/core/texts/translate';
import { device } from '@/platform/device';
import { showDialog } from '@/platform/dialog';
import { showFailure } from '@/ui/hooks/useFailureAlert';
import { useMount } from '@/ui/hooks/useMount';

import { notificationTopicLoad, notificationTopicSave } from './notificationTopicActions';

/**
 * These names are the action types without their _REQUEST, _SUCCESS or _FAILURE ending, so they
 * have to change along with the actions.
 */
const isBusy = createLoadingSelector(['NOTIFICATION_TOPIC_LOAD', 'NOTIFICATION_TOPIC_SAVE']);
const loadError = createErrorSelector(['NOTIFICATION_TOPIC_LOAD']);

/** The server may have lost this device, so a failure registers it again. */
const useRegisterAgain = () => {
  const dispatch = useAppDispatch();
  const { deviceId, fcmToken } = useAppSelector((state) => state.app);
  return () => {
    // Both values are needed to register; while one is missing, a failure leads to no
    // registration.
    if (!deviceId || !fcmToken) return;
    dispatch(
      registerNotification({
        registrationToken: fcmToken,
        uniqueDeviceId: deviceId,
        appVersion: device.version,
        osName: Platform.OS,
        buildVersion: device.build,
      }),
    );
  };
};

export const useNotificationSettings = () => {
  const dispatch = useAppDispatch();
  const registerAgain = useRegisterAgain();
  const { notificationTopics, unconfirmed } = useAppSelector((state) => state.notificationSettings);
  const isLoading = useAppSelector(isBusy);
  // A failed load counts while there is nothing to show; when a later load fails, the earlier
  // topics stay in use.
  const hasFailed = useAppSelector((state) => !!loadError(state)) && !notificationTopics.length;
  /** What the member has switched. */
  const [wishes, setWishes] = useState<Record<string, boolean>>({});

  const load = () => dispatch(notificationTopicLoad({ onFail: registerAgain }));
  useMount(load);

  const topics = notificationTopics.map(({ topicCode, isSelected }) => {
    // A wish of false must count too, hence ?? and not ||. A stored topic that is on and gets
    // switched off is sent; switched on again it equals the store and is left out, unless its code
    // is unconfirmed.
    const isOn = wishes[topicCode] ?? isSelected;
    return { topicCode, isOn, isToSend: isOn !== isSelected || unconfirmed.includes(topicCode) };
  });
  const codesToSend = (on: boolean) =>
    topics.filter(({ isOn, isToSend }) => isToSend && isOn === on).map(({ topicCode }) => topicCode);

  return {
    topics,
    isLoading,
    hasFailed,
    load,
    // Wishes are not cleared after a save. Once the store has taken over the change, wish and
    // store agree and nothing is left to send.
    toggle: (topicCode: string, isOn: boolean) => setWishes((current) => ({ ...current, [topicCode]: isOn })),
    save: () =>
      dispatch(
        notificationTopicSave({
          subscribe: codesToSend(true),
          unsubscribe: codesToSend(false),
          onSuccess: () => showDialog(t('GLOBAL.SAVED')),
          onFail: (error) => {
            registerAgain();
            showFailure(error);
          },
        }),
      ),
  };
};
