/*
 * Runs the edit page in the app's own navigator and store against a development server, whose
 * faults are set through `/dev/faults`. The one test goes through a failed load, the recovery, a
 * failed save and a successful one, so each step builds on the state that the one before has left.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { api } from '@/core/config/api';
import { createAppStore } from '@/core/start/createAppStore';
import { navigate, navigationRef } from '@/navigation/NavigationService';
import { AppNavigator } from '@/navigation/tree';
import { OverlayHost } from '@/platform/Overlay';

import { runDevServer, signIn } from '../../../devserver/testing';

runDevServer();
const store = createAppStore();
const profile = () => store.getState().myProfileReducer.response;

/**
 * One failure is the default, so that the second save further down gets through.
 */
const fail = (path: string, times = 1) =>
  fetch(`${api.baseURL}/dev/faults`, { method: 'POST', body: JSON.stringify({ path, status: 500, times }) });
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeAll(() => signIn(store));

test('a profile that did not load cannot be saved empty; a failed save keeps what was typed', async () => {
  // More than one failure is needed, as several requests for the profile may go out before the
  // check that Save is absent; those left over are cleared by the DELETE below.
  await fail('/v2/users/me', 9);
  render(
    <Provider store={store}>
      <AppNavigator />
      <OverlayHost />
    </Provider>,
  );
  act(() => navigate('EditProfileInfo'));
  const again = { name: 'Error when loading, click to refresh' };
  await screen.findByRole('button', again);
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();
  await fetch(`${api.baseURL}/dev/faults`, { method: 'DELETE' });
  // The press is inside `waitFor`, so it is repeated at each try until the form is there.
  // `queryAllByRole` gives an empty list once the button has gone, where `getByRole` would throw.
  await waitFor(() => {
    // Other pages ask for the profile too: each answer draws the button anew, or brings the profile.
    for (const button of screen.queryAllByRole('button', again)) fireEvent.press(button);
    expect(screen.getByLabelText('Display name')).toBeOnTheScreen();
  });

  fireEvent.changeText(screen.getByLabelText('Display name'), 'June May');
  await fail('/v2/users/profile/file');
  press('Save');
  // The error in the store shows that the failed answer has arrived. Without this wait the next
  // check would prove nothing, as the typed name is there anyway while the request runs.
  await waitFor(() => expect(store.getState().myProfileReducer.error).toBeDefined());
  expect(screen.getByLabelText('Display name')).toHaveProp('value', 'June May');

  press('Save');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('MyProfile'));
  // What was not touched comes back as it was, entities and all.
  expect(profile()).toMatchObject({
    displayName: 'June May',
    shortBio: 'I paint, badly &amp; happily.',
    userBirthday: Date.UTC(1958, 4, 17),
    placeId: 'place-larkhaven',
    userGender: 'Woman',
  });
  // The login keeps a display name of its own, which has to follow the saved profile.
  expect(store.getState().login.key?.user.displayName).toBe('June May');
});
