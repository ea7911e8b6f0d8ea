/*
 * Walks through the introduction in three starts of the application: skipped, read to its end, and
 * started once more. Each start relies on what the one before left behind, so their order matters.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { flags } from '@/core/config/flags';
import { createAppStore } from '@/core/start/createAppStore';
import { restore } from '@/core/start/restore';
import { AppNavigator } from '@/navigation/tree';

import { members } from '../../../devserver/data/members';
import { runDevServer, signIn } from '../../../devserver/testing';

runDevServer();

test('where it is switched on, a new member sees the introduction until it was read to its end', async () => {
  // The flag and the member's record must both be set before the first start, or the cards would
  // not appear.
  flags.projectShowOnboarding.push('base');
  Object.assign(members[0] ?? {}, { isCompleteOnboarding: false });
  const open = async (start: (store: ReturnType<typeof createAppStore>) => unknown) => {
    const store = createAppStore();
    await start(store);
    render(
      <Provider store={store}>
        <AppNavigator />
      </Provider>,
    );
  };
  const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

  await open(signIn);
  await press('SKIP');
  expect(await screen.findByRole('menuitem', { name: 'Settings' })).toBeVisible();
  screen.unmount();

  // A new store filled by restore stands for a restart. The cards are back, since skipping did not
  // outlast the first store; three cards take two presses on NEXT before EXIT appears.
  await open(({ dispatch }) => restore(dispatch));
  await press('NEXT');
  await press('NEXT');
  await press('EXIT');
  expect(await screen.findByRole('menuitem', { name: 'Settings' })).toBeVisible();
  screen.unmount();

  // No button is pressed this time: the menu appears at once because the introduction was
  // completed.
  await open(({ dispatch }) => restore(dispatch));
  expect(await screen.findByRole('menuitem', { name: 'Settings' })).toBeVisible();
});
