/*
 * Walks through the whole reset in the real navigator, against the development server, up to the
 * signed-in member. The steps build on each other: the code comes from the log, and the sign-in
 * follows from the new password.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ApiClient } from '@/core/http/apiClient';
import { createAppStore } from '@/core/start/createAppStore';
import { navigate } from '@/navigation/NavigationService';
import { AppNavigator } from '@/navigation/tree';

import { runDevServer } from '../../../devserver/testing';
import { loginData } from '../login/loginData';

runDevServer();
const store = createAppStore();

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Waits for the field to appear, which lets a test go on to the next step without a pause of its
 * own.
 */
const fill = async (label: string, text: string) => fireEvent.changeText(await screen.findByLabelText(label), text);

test('a forgotten password is replaced with the code that was sent, and signs the member in', async () => {
  // The code is read from what is logged, so the spy must stand before the address is submitted.
  const log = jest.spyOn(console, 'log').mockImplementation();
  render(
    <Provider store={store}>
      <AppNavigator />
    </Provider>,
  );
  act(() => navigate('ResetPassword'));
  await fill('Email', 'theo.larkin@example.org');
  press('Submit');
  // Typed but not submitted: finding this field shows that the second step is open and the request
  // has been answered.
  await fill('Enter numbers in verity code', '000000');
  // Takes the six digits that end the latest log call; an empty text would fail at the next step.
  const code = /\d{6}$/.exec(String(log.mock.calls.at(-1)))?.[0] ?? '';

  // Whoever knows an account's number alone cannot take it over.
  const stolen = await ApiClient.put('/v2/auth/reset-password', { userId: 2, newPassword: 'velmora3' });
  // A refusal arrives as objectError in the result, not as a thrown error.
  expect(stolen.objectError).toBeDefined();

  await fill('Enter numbers in verity code', code);
  press('Submit');
  await fill('Password', 'velmora2');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Remember me' }));
  press('Reset!');
  // The sign-in starts only after the reset has succeeded, hence the wait.
  await waitFor(() => expect(store.getState().login.key?.user.userId).toBe(2));
  expect(await loginData.read()).toMatchObject({ email: 'theo.larkin@example.org', password: 'velmora2' });
  expect(store.getState().resetPass).toEqual({ isResetPass: true, response: { userId: 2 } });
});
