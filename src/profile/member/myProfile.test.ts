/*
 * Runs the profile's actions, saga and reducer together against the development server and checks
 * the state they leave. The tests share one store, and each begins with a fresh sign-in. Most of
 * them dispatch an action, wait and then read the profile slice.
 */
import { waitFor } from '@testing-library/react-native';

import { logOutHandle } from '@/auth/session/loginActions';
import { createAppStore } from '@/core/start/createAppStore';

import { runDevServer, signIn } from '../../../devserver/testing';
import { fetchMyProfileSuccess, requestFetchMyProfile, updateAccountTypeAction } from './myProfileActions';

runDevServer();
const store = createAppStore();
const profile = () => store.getState().myProfileReducer;
/**
 * The reducer sets `isLoading` during the dispatch itself, so this can't pass before the request
 * has begun.
 */
const settled = () => waitFor(() => expect(profile().isLoading).toBe(false));

beforeEach(() => signIn(store));

test('several screens that ask for the profile at once cost one request', async () => {
  const sent = jest.spyOn(globalThis, 'fetch');
  // All three fall within the saga's wait of 100 ms, so the last one alone reaches the server.
  for (let screen = 0; screen < 3; screen++) store.dispatch(requestFetchMyProfile());
  await settled();
  expect(profile().response).toMatchObject({ displayName: 'June Abernathy', userType: 'I live with the condition' });
  expect(sent.mock.calls.filter(([url]) => String(url).includes('/users/me'))).toHaveLength(1);
});

test('an answer the server refuses leaves the member type as it was', async () => {
  store.dispatch(updateAccountTypeAction({ answer: 'A cat', questionId: 900 }));
  await settled();
  expect(profile()).toMatchObject({
    error: { message: 'Please choose one of the answers' },
    response: { userType: 'I live with the condition' },
  });
  store.dispatch(updateAccountTypeAction({ answer: 'I care for somebody', questionId: 900 }));
  await settled();
  expect(profile()).toMatchObject({ error: undefined, response: { userType: 'I care for somebody' } });
});

test('a profile that arrives after the log-out belongs to nobody', async () => {
  store.dispatch(requestFetchMyProfile());
  // After 105 ms the saga's wait of 100 ms is over and the request is under way, but its reply is
  // not in the store yet.
  await new Promise((done) => setTimeout(done, 105));
  store.dispatch(logOutHandle());
  await new Promise((done) => setTimeout(done, 100));
  expect(profile().response).toEqual({});
});

// Letters mean a to z here, so "Zoë" fails like the hyphen does, while the digit and the space in
// "June 2" pass.
test.each([
  ['June 2', false],
  ['June-May', true],
  ['Zoë', true],
  ['', true],
  [undefined, true],
])('the display name %p is to be mended: %p', (displayName, expected) => {
  const { msgUpgradeApp, upgradeApp, title, suggestions } = profile();
  store.dispatch(
    fetchMyProfileSuccess({ displayName }, { msgUpgradeApp, upgradeApp, title, suggestions, onboardingPollId: 0 }),
  );
  expect(profile().isEmptyOrInvalidName).toBe(expected);
});
