/*
 * Runs a real store against the development server and checks two promises: a log-out wins over
 * requests still running, and a throwing reducer leaves the state alone. Both tests share one
 * store, so the second starts from what the first has left.
 */
import { waitFor } from '@testing-library/react-native';

import { logOutHandle } from '@/auth/session/loginActions';
import { storedSession } from '@/auth/session/storedSession';
import { entitiesUpdate } from '@/core/entities/entities';
import { newsFeedLoad } from '@/feed/newsFeed/newsFeedActions';
import { notificationsCheck } from '@/services/notifications/notificationsActions';

import { runDevServer, signIn } from '../../../devserver/testing';
import { createAppStore } from './createAppStore';

runDevServer();
const store = createAppStore();

test('a log-out amid running requests leaves nothing of the member', async () => {
  const before = store.getState();
  await signIn(store);
  store.dispatch(newsFeedLoad({ pageNumber: 0 }));
  await waitFor(() => expect(store.getState().newsFeed.data).not.toEqual([]));
  // Shows that a session was stored; otherwise its absence at the end would prove nothing.
  expect(await storedSession.read()).toBeDefined();

  // Not awaited, so that the log-out comes while both are under way.
  for (const action of [newsFeedLoad({ pageNumber: 1 }), notificationsCheck()]) store.dispatch(action);
  store.dispatch(logOutHandle());
  // Gives late replies time to arrive and do their harm before the state is compared.
  await new Promise((done) => setTimeout(done, 200));
  expect(store.getState()).toEqual(before);
  expect(await storedSession.read()).toBeUndefined();
});

test('a fault in a reducer changes nothing, and the next action is served', () => {
  const reported = jest.spyOn(console, 'error').mockImplementation();
  const before = store.getState();
  store.dispatch(entitiesUpdate(null as never));
  expect(reported).toHaveBeenCalledWith(expect.any(TypeError));
  // `toBe` asks for the very same object, not an equal copy.
  expect(store.getState()).toBe(before);
  store.dispatch(entitiesUpdate({ socialWallUser: { 7: { userId: 7, displayName: 'Theo' } } }));
  expect(store.getState().entities.socialWallUser).toHaveProperty('7');
});
