/*
 * Tests sessions with the real store and the development server, the last one also with the notice
 * on screen. The first two compare a session before and after a restart; the third follows a ban
 * from the check to the log-out and needs OverlayHost, where the dialog is drawn.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ApiClient } from '@/core/http/apiClient';
import { createAppStore } from '@/core/start/createAppStore';
import { restore } from '@/core/start/restore';
import { t } from '@/core/texts/translate';
import { OverlayHost } from '@/platform/Overlay';

import { members } from '../../../devserver/data/members';
import { runDevServer, signIn } from '../../../devserver/testing';
import { expireTokens } from '../../../devserver/tokens';
import { checkUserBanned, handleForceLogout, logOutHandle, updateDataLogin } from './loginActions';

runDevServer();

/** Ends the application and starts it again. */
const restart = async () => {
  // Nothing is passed on from the old store, so what the new one knows comes from restore.
  const store = createAppStore();
  await restore(store.dispatch);
  return store;
};
const getUnread = async () => (await ApiClient.get('/v2/notification/number-unread')).data;

test('a session outlives restarts, also when its tokens were renewed and its member renamed', async () => {
  const store = createAppStore();
  await signIn(store);
  const { key } = store.getState().login;
  // Makes the next request run into expired tokens, so the renewal happens before the rename is
  // dispatched.
  expireTokens();
  await getUnread();
  store.dispatch(updateDataLogin({ displayName: 'June A' }));

  const next = await restart();
  // The token is the one from the sign-in, although the session was renewed in between; the new
  // name must have reached the device as well.
  expect(next.getState().login.key).toMatchObject({ token: key?.token, user: { userId: 1, displayName: 'June A' } });
  expireTokens();
  expect(await getUnread()).toMatchObject({ totalUnread: 3 });
});

test('log-out leaves nothing of the session on the device', async () => {
  const store = createAppStore();
  await signIn(store);
  store.dispatch(logOutHandle());
  await waitFor(async () => expect((await restart()).getState().login.key).toBeUndefined());
  // Searches the state of the old store as text, so a trace in any slice would be found.
  expect(JSON.stringify(store.getState())).not.toContain('june');
});

test('a blocked member reads why, once, before the session ends', async () => {
  const store = createAppStore();
  await signIn(store);
  render(
    <Provider store={store}>
      <OverlayHost />
    </Provider>,
  );
  // Changes the server's own record, so the ban is found by asking, as in the running application.
  Object.assign(members[0] ?? {}, { banned: true });
  store.dispatch(checkUserBanned());
  expect(await screen.findByText(t('USER_BLOCK.MESSAGE'))).toBeOnTheScreen();
  // Arrives while the first notice is open and must be dropped by the guard in the saga.
  act(() => void store.dispatch(handleForceLogout({ message: 'Another notice' })));
  // The session stands until the button is pressed, since the saga is still waiting for the notice
  // to be read.
  expect(store.getState().login.key).toBeDefined();
  // At first an alert keeps out taps that were meant for the screen below.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  fireEvent.press(screen.getByRole('button', { name: t('USER_BLOCK.ACTION_OK') }));
  await waitFor(() => expect(store.getState().login.key).toBeUndefined());
  // Checked after the log-out, when a queued second notice would have had its chance to appear.
  expect(screen.queryByText('Another notice')).toBeNull();
});
