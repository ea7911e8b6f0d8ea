/*
 * Follows notifications from the development server to the screen, then checks the wording by
 * itself. The first test goes through one signed-in session step by step, so each count builds on
 * the presses before it. The second calls describeNotification directly, without store or screen.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ApiClient } from '@/core/http/apiClient';
import { createAppStore } from '@/core/start/createAppStore';
import { navigate, navigationRef } from '@/navigation/NavigationService';
import { AppNavigator } from '@/navigation/tree';

import { runDevServer, signIn } from '../../../devserver/testing';
import { describeNotification } from './describeNotification';
import { notificationsCheck } from './notificationsActions';

runDevServer();

test('the list pages, counts what is unread, and leads to what each notification is about', async () => {
  const store = createAppStore();
  await signIn(store);
  render(
    <Provider store={store}>
      <AppNavigator />
    </Provider>,
  );
  const unread = () => store.getState().notifications.total;
  await waitFor(() => expect(unread()).toBe(3));

  act(() => navigate('Notifications'));
  const message = await screen.findByText('New message');
  fireEvent.press(screen.getByText('Load More'));
  await waitFor(() => expect(store.getState().notifications.data).toHaveLength(20));

  // This row is unread, so the press both opens the room and lowers the count from 3 to 2.
  fireEvent.press(message);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('ChatDetail'));
  await waitFor(() => expect(unread()).toBe(2));

  act(() => navigate('Notifications'));
  fireEvent.press(await screen.findByText('Mark All as Read'));
  // Checked without waiting: the button must vanish at the press, before the server has answered.
  // The request below then asks the server itself.
  expect(screen.queryByText('Mark All as Read')).toBeNull();
  await waitFor(async () =>
    expect((await ApiClient.get('/v2/notification/number-unread')).data).toEqual({ totalUnread: 0 }),
  );
  act(() => void store.dispatch(notificationsCheck()));
  expect(unread()).toBe(0);
});

// The current name, Theo L, goes before the Theo in the data. Post texts are joined without a
// space, as the server words them to follow on directly. The last row expects undefined, so it
// needs an edition that hides clinical trials.
test.each([
  ['chat_message', { roomId: '1' }, ['New message', 'Theo L - did it']],
  ['mentioned_on_post', { postId: '1' }, ['', 'Titledid it']],
  ['like_on_post', { postId: '1' }, ['', 'Theo Ldid it']],
  [undefined, {}, ['Title', 'did it']],
  ['resource_clinical_trails', {}, undefined],
])('the words of a notification of the kind %s', (pageType, ids, words) => {
  const data = { pageType, displayName: 'Theo', ...ids };
  const entry = {
    notificationId: 1,
    title: 'Title',
    content: 'did it',
    read: false,
    currentDisplayName: 'Theo L',
    data,
  };
  const described = describeNotification(entry);
  expect(described && [described.headline, described.text]).toEqual(words);
});
