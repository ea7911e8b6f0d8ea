/*
 * Checks that `useAppEvent` listens from mounting to unmounting, with two hooks standing in for
 * screens.
 */
import { renderHook } from '@testing-library/react-native';

import { AppEventBus, useAppEvent } from './AppEventBus';

test('every screen that is open hears of a blocked member, and none that has closed', () => {
  const heard: string[] = [];
  const open = (screen: string) =>
    renderHook(() => useAppEvent('EVENT_BLOCK_USER', (userId) => heard.push(`${screen} ${userId}`)));
  open('wall');
  const chat = open('chat');
  // Goes to another event's listeners, so it must leave no trace in `heard`.
  AppEventBus.notifyForcePauseVideo(true);
  AppEventBus.notifyBlockUser(7);
  chat.unmount();
  // Without an id the listeners get -1.
  AppEventBus.notifyBlockUser();
  expect(heard).toEqual(['wall 7', 'chat 7', 'wall -1']);
});
