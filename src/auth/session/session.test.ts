/*
 * Checks the life of a session across restarts of the application: it survives renewal and
 * renaming, and log-out removes it. A restart is a fresh store filled by restore, so only what the
 * device has stored can carry over.
 */
import { waitFor } from '@testing-library/react-native';

import { ApiClient } from '@/core/http/apiClient';
import { createAppStore } from '@/core/start/createAppStore';
import { restore } from '@/core/start/restore';

import { runDevServer, signIn } from '../../../devserver/testing';
import { expireTokens } from '../../../devserver/tokens';
import { logOutHandle, updateDataLogin } from './loginActions';

runDevServer();

/** Ends the application and starts it again. */
const restart = async () => {
  const store = createAppStore();
  await restore(store.dispatch);
  return store;
};
const getUnread = async () => (await ApiClient.get('/v2/notification/number-unread')).data;

test('a session outlives restarts, also when its tokens were renewed and its member renamed', async () => {
  const store = createAppStore();
  await signIn(store);
  // Taken before the tokens expire, to compare with what is restored later.
  const { key } = store.getState().login;
  expireTokens();
  // The result does not matter here; the call meets expired tokens and so forces their renewal.
  await getUnread();
  store.dispatch(updateDataLogin({ displayName: 'June A' }));

  const next = await restart();
  expect(next.getState().login.key).toMatchObject({ token: key?.token, user: { userId: 1, displayName: 'June A' } });
  expireTokens();
  // The second expiry shows that the restored session can renew its tokens too.
  expect(await getUnread()).toMatchObject({ totalUnread: 3 });
});

test('log-out leaves nothing of the session on the device', async () => {
  const store = createAppStore();
  await signIn(store);
  store.dispatch(logOutHandle());
  // The restart is inside the wait, since the stored session is removed some time after the
  // dispatch.
  await waitFor(async () => expect((await restart()).getState().login.key).toBeUndefined());
  expect(JSON.stringify(store.getState())).not.toContain('june');
});
