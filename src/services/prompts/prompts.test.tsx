/*
 * Runs the rating prompt, the update offer and the forced update against the development server,
 * with a real store and real timers. The tests share that one store and the module state of
 * rateApp and device, so each signs in anew and state that was changed has to be put back.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';

import { setObjectAsyncStorage, storeName } from '@/core/session/storage';
import { createAppStore } from '@/core/start/createAppStore';
import { device } from '@/platform/device';
import { OverlayHost } from '@/platform/Overlay';
import { requestFetchMyProfile } from '@/profile/member/myProfileActions';

import { runDevServer, signIn } from '../../../devserver/testing';
import Services from '../Services';
import { checkToShowRating, rateInAppInfo, resetRatingApp, setCountBeforeShowRating, showRatingApp } from './rateApp';
import { UpdateAppPrompt } from './UpdateAppPrompt';

runDevServer();
const store = createAppStore();

beforeEach(() => signIn(store));

test('a member is asked for a rating once a version, from the third visit on, also after a new installation', async () => {
  render(
    <Provider store={store}>
      <OverlayHost />
    </Provider>,
  );
  // showRatingApp runs before the visit is counted, so it sees 0, 1 and 2 and returns each time.
  // Only the call after the loop sees 3 and may ask.
  for (let visit = 1; visit <= 3; visit++) {
    await act(showRatingApp);
    await setCountBeforeShowRating();
  }
  expect(rateInAppInfo.promptedVersion).toBe('');
  // This call really waits the three seconds before the prompt, one reason for the longer time
  // limit of the test.
  await act(showRatingApp);
  expect(await screen.findByText('Enjoying Velmora?')).toBeOnTheScreen();
  expect(rateInAppInfo.promptedVersion).toBe(device.version);

  // Emptying both memory and storage imitates a new installation. checkToShowRating then finds
  // nothing on the device and has to take the version from the server, where the prompt above
  // saved it.
  Object.assign(rateInAppInfo, { promptedVersion: '', promptedDate: '' });
  await Promise.all([storeName.promptedVersion, storeName.promptedDate].map((key) => setObjectAsyncStorage(key, '')));
  await checkToShowRating();
  expect(rateInAppInfo.promptedVersion).toBe(device.version);

  // The reset saves resetDate on the server, and checkToShowRating ignores a record with that day,
  // so everything stays empty.
  await resetRatingApp();
  await checkToShowRating();
  expect(rateInAppInfo).toEqual({ promptedVersion: '', promptedDate: '', countBeforeShowRating: 0 });
}, 15000);

test('a new version in the store is offered until the member has answered', async () => {
  const open = () =>
    render(
      <Provider store={store}>
        <UpdateAppPrompt />
      </Provider>,
    );
  const { unmount } = open();
  fireEvent.press(await screen.findByText('Not now'));
  expect(screen.queryByText('Not now')).toBeNull();
  unmount();

  const sent = jest.spyOn(globalThis, 'fetch');
  open();
  // The text is also absent before the store has answered, so the test first waits for the
  // request, its answer and a moment for rendering. Otherwise the last check would pass too early.
  await waitFor(() => expect(sent).toHaveBeenCalled());
  await sent.mock.results[0]?.value;
  await new Promise((done) => setTimeout(done, 50));
  expect(screen.queryByText('Not now')).toBeNull();
});

test('an application that the server no longer serves ends the session and leads to the store', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const { version } = device;
  // The request for the profile must go out with this old version, so it is set before anything is
  // rendered.
  device.version = '0.9.0';
  render(
    <Provider store={store}>
      <Services />
      <OverlayHost />
    </Provider>,
  );
  act(() => void store.dispatch(requestFetchMyProfile()));
  expect(await screen.findByText('This version of Velmora is too old. Please get the new one.')).toBeOnTheScreen();
  // At first an alert keeps out taps that were meant for the screen below.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  fireEvent.press(screen.getByText('OK'));
  await waitFor(() => expect(store.getState().login.key).toBeUndefined());
  // The store opens a second after the logout is done, so the wait needs more than its default
  // time.
  await waitFor(() => expect(opened).toHaveBeenCalled(), { timeout: 3000 });
  device.version = version;
});
