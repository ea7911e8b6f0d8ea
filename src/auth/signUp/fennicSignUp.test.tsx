/*
 * Walks through the sign-up of the Fennic edition in the real navigation tree, against the
 * development server, and then checks the session in the store and the answers sent. The edition's
 * import has to stay first, because modules such as `openNextStep` choose their variant while they
 * load.
 */
import '../../../devserver/fennicEdition';

import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { createAppStore } from '@/core/start/createAppStore';
import { navigate } from '@/navigation/NavigationService';
import { AppNavigator } from '@/navigation/tree';
import { InputPicker } from '@/ui/inputs/InputPicker';

import { runDevServer } from '../../../devserver/testing';

runDevServer();

test('a new member of the Fennic edition answers two questions on the way', async () => {
  const store = createAppStore();
  render(
    <Provider store={store}>
      <AppNavigator />
    </Provider>,
  );
  // The spy only records; requests still reach the server.
  const sent = jest.spyOn(globalThis, 'fetch');
  const fill = async (label: string, text: string) => fireEvent.changeText(await screen.findByLabelText(label), text);
  // Does not wait, unlike `fill`: the button must be on the screen already.
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

  act(() => navigate('SignUp'));
  await fill('Password', 'velmora1');
  await fill('Email', 'fen@example.org');
  press('Continue');
  await screen.findByRole('combobox', { name: 'Have you had a positive fennic test?' });
  fireEvent(screen.UNSAFE_getByType(InputPicker), 'changeValuePicker', 'Yes');
  press('Continue');
  // "Other" is ticked before "Tiredness", yet its row is expected last, since `toRows` follows the
  // order of the options and not that of the ticks.
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Other' }));
  fireEvent.press(screen.getByRole('checkbox', { name: 'Tiredness' }));
  fireEvent.changeText(screen.getByPlaceholderText('Other'), 'Cold hands');
  press('Continue');
  await fill('Display name', 'Fen');
  press('Complete sign up!');
  await waitFor(() => expect(store.getState().login.key?.user.displayName).toBe('Fen'));

  // The check of address and password goes to the same path without `patientProfileData`, so the
  // last call is the one to look at.
  const body = sent.mock.calls.findLast(([url]) => String(url).includes('signup-fennic/v2'))?.[1]?.body;
  expect(JSON.parse(String(body)).patientProfileData).toMatchObject([
    { questionCard: 'FENNIC_TEST', answer: 'Yes', otherAnswer: '' },
    { questionCard: 'FENNIC_EFFECTS', answer: 'Tiredness', otherAnswer: '' },
    { questionCard: 'FENNIC_EFFECTS', answer: 'Other', otherAnswer: 'Cold hands' },
  ]);
});
