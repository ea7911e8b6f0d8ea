/*
 * Runs the settings pages inside the whole navigator against the development server, with one
 * store shared by both tests. Before each test a member signs in, the application is rendered and
 * the settings screen is opened. The first test follows the accessibility choices from preview to
 * storage, the second a topic change through a save that fails halfway and the save after it.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';

import { api } from '@/core/config/api';
import { getObjectAsyncStorage, storeName } from '@/core/session/storage';
import { createAppStore } from '@/core/start/createAppStore';
import { navigate } from '@/navigation/NavigationService';
import { AppNavigator } from '@/navigation/tree';
import { AccessibilityProvider } from '@/ui/theme/ThemeContext';

import { runDevServer, signIn } from '../../../devserver/testing';

runDevServer();
const store = createAppStore();
const press = (role: 'button' | 'checkbox', name: string) => fireEvent.press(screen.getByRole(role, { name }));
/**
 * The settings screen may lie hidden behind another one while its text is measured, so hidden
 * elements are searched too.
 */
const spacingOf = (text: string) =>
  StyleSheet.flatten(screen.getByText(text, { includeHiddenElements: true }).props.style).letterSpacing;

beforeEach(async () => {
  await signIn(store);
  render(
    <Provider store={store}>
      <AccessibilityProvider>
        <AppNavigator />
      </AccessibilityProvider>
    </Provider>,
  );
  act(() => navigate('Setting'));
  await screen.findByText('Logout');
});

test('accessibility settings show everywhere at once, but count only when they are saved', async () => {
  const open = () => act(() => navigate('AccessibilitySetting'));
  open();
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Text Spacing' }));
  expect(spacingOf('Logout')).toBe(1.5);
  // Leaving without a save drops the preview: the spacing of 1.5 goes back to 0.
  act(() => navigate('Setting'));
  await waitFor(() => expect(spacingOf('Logout')).toBe(0));

  open();
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Text Spacing' }));
  press('checkbox', 'Dark mode');
  press('button', 'Save');
  await waitFor(() => expect(store.getState().theme.theme).toBe('darkTheme'));
  expect(spacingOf('Logout')).toBe(1.5);
  expect(await getObjectAsyncStorage(storeName.accessibilitySetting)).toMatchObject({
    contrast: 2,
    textSpacing: 1.5,
    fontFamily: 1,
  });
});

test('a topic whose change was not confirmed is sent again with the next save', async () => {
  const fail = { path: '/v2/notification/unsubscribe-topic', status: 500, times: 1 };
  act(() => navigate('NotificationSettings'));
  // The server switches the first one on and fails with the second.
  fireEvent.press(await screen.findByRole('checkbox', { name: 'New articles' }));
  press('checkbox', 'New messages');
  // The fault is set for one request, so the first save meets it and the second gets through.
  await fetch(`${api.baseURL}/dev/faults`, { method: 'POST', body: JSON.stringify(fail) });
  press('button', 'Save');
  await waitFor(() => expect(store.getState().error.NOTIFICATION_TOPIC_SAVE).toBeDefined());

  // The store still has this topic as off, because the save failed as a whole, while the server
  // has it on. Pressing again makes the wish equal to the stored value, so its unconfirmed mark is
  // the sole reason that the next save sends it.
  press('checkbox', 'New articles');
  press('button', 'Save');
  await waitFor(() => expect(store.getState().notificationSettings.unconfirmed).toEqual([]));
  // The server is asked directly, since the store would show no more than what the client
  // believes.
  const { reply } = await fetch(`${api.baseURL}/v2/notification/topics?version=12.0`, {
    headers: { Authorization: `Bearer ${store.getState().login.key?.infoToken.access_token}` },
  }).then(async (response) => ({ reply: await response.json() }));
  expect(reply.data.filter(({ isSelected }: { isSelected: boolean }) => !isSelected)).toEqual([
    expect.objectContaining({ topicCode: 'new_articles' }),
    expect.objectContaining({ topicCode: 'community_chat' }),
  ]);
});
