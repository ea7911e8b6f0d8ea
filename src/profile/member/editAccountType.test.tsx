/*
 * Renders the member type question with a real store and a development server, then presses
 * through it as a member would. The first test takes the bare form, which hands its answer to the
 * caller. The second takes the card, which sends the answer through the store, and makes the first
 * attempt fail.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { api } from '@/core/config/api';
import { createAppStore } from '@/core/start/createAppStore';
import { OverlayHost } from '@/platform/Overlay';

import { runDevServer, signIn } from '../../../devserver/testing';
import { EditAccountType } from './EditAccountType';
import { EditAccountTypeCard } from './EditAccountTypeCard';
import { getAccountType, requestFetchMyProfile } from './myProfileActions';

runDevServer();
const store = createAppStore();
const show = (element: ReactElement) =>
  render(
    <Provider store={store}>
      {element}
      <OverlayHost />
    </Provider>,
  );
const press = (name: string) => fireEvent.press(screen.getByText(name));

test('the answer until now is kept although the choices come later', async () => {
  await signIn(store);
  const save = jest.fn();
  show(<EditAccountType userType="I care for somebody" onSave={save} />);
  // The store starts without choices, and there is nothing to save until they have come.
  expect(screen.queryByText('Save Answer')).toBeNull();
  act(() => void store.dispatch(getAccountType()));
  await screen.findByText('Other');
  press('Save Answer');
  // The form was given just the text; the question's id, 900, comes from the loaded question.
  expect(save).toHaveBeenCalledWith('I care for somebody', 900);
});

test('an answer that could not be saved can be saved again', async () => {
  await signIn(store, 'priya.nair@example.org');
  const close = jest.fn();
  show(<EditAccountTypeCard onClose={close} />);
  act(() => void store.dispatch(requestFetchMyProfile()));
  fireEvent.press(await screen.findByText('I care for somebody'));
  // With `times: 1` the first save meets the 500 and the second gets through.
  const fault = { path: '/v2/polling/account-type', status: 500, times: 1 };
  await fetch(`${api.baseURL}/dev/faults`, { method: 'POST', body: JSON.stringify(fault) });

  press('Save Answer');
  expect(await screen.findByText('Error')).toBeOnTheScreen();
  // At first an alert keeps out taps that were meant for the screen below.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  press('OK');
  press('Save Answer');
  // The saga waits 100 ms before it sends, so the new type can't be checked at once.
  await waitFor(() => expect(store.getState().myProfileReducer.response.userType).toBe('I care for somebody'));
  press('Close');
  expect(close).toHaveBeenCalled();
});
