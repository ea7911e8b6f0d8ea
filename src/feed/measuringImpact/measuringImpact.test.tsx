/*
 * Takes a member through the whole poll against the development server with a real store: sign in,
 * greeting, three answers, a failed save, a second save and the result. Presses go by role and
 * accessible name. The second save is sent without choosing again, which proves that the answers
 * outlive the error.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { api } from '@/core/config/api';
import { createAppStore } from '@/core/start/createAppStore';
import { OverlayHost } from '@/platform/Overlay';
import { PageDots } from '@/ui/layout/PageDots';

import { runDevServer, signIn } from '../../../devserver/testing';
import { MeasuringImpact } from './MeasuringImpact';

runDevServer();
const press = (role: 'button' | 'radio', name: string) => fireEvent.press(screen.getByRole(role, { name }));

test('a due poll keeps the answers when saving fails, and ends with the result they lead to', async () => {
  const store = createAppStore();
  await signIn(store, 'theo.larkin@example.org');
  render(
    <Provider store={store}>
      <MeasuringImpact />
      <OverlayHost />
    </Provider>,
  );
  await screen.findByText('Welcome to Velmora!');
  // A dialog takes no taps in its first moment.
  await waitFor(() => {
    // `waitFor` repeats both steps until they pass: while the press has no effect there are no
    // `PageDots`, and the lookup throws.
    press('button', "Let's start");
    // The test renderer measures nothing, so the width has to come from a layout event made by
    // hand.
    fireEvent(screen.UNSAFE_getByType(PageDots), 'layout', { nativeEvent: { layout: { width: 300 } } });
  });

  for (const [answer, next] of [
    ['Slightly confident', 'Next'],
    ['Very confident', 'Next'],
    ['Somewhat confident', 'Submit'],
  ] as const) {
    expect(screen.getByRole('button', { name: next })).toBeDisabled();
    press('radio', answer);
    // `Submit` is left for later, when the fault is in place.
    if (next === 'Next') press('button', next);
  }

  // Good for one request, so the second press gets through.
  const fault = { path: '/v2/onboarding/save-card', status: 500, times: 1 };
  await fetch(`${api.baseURL}/dev/faults`, { method: 'POST', body: JSON.stringify(fault) });
  press('button', 'Submit');
  await screen.findByText('Internal Server Error');
  // Spied on only after the failure, so the first recorded call is the second save.
  const sent = jest.spyOn(globalThis, 'fetch');
  press('button', 'Submit');
  await screen.findByText('You are well on your way');
  press('button', 'Back to my newsfeed');
  expect(screen.queryByText('You are well on your way')).toBeNull();
  expect(JSON.parse(String(sent.mock.calls[0]?.[1]?.body)).confirms).toEqual([
    { questionId: 1, answerId: 11 },
    { questionId: 2, answerId: 23 },
    { questionId: 3, answerId: 32 },
  ]);
});
