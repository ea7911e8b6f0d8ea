/*
 * Presses a `TrackedButton` at given moments under fake timers and checks which presses get
 * through its limits. The tracker and `onPress` write into one log, so a single comparison covers
 * both how many presses counted and that tracking came first.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { createAppStore } from '@/core/start/createAppStore';

import { type ButtonProps, TrackedButton } from './ButtonCustom';
import { connectTracker } from './trackPress';

jest.useFakeTimers();

test.each<[string, Partial<ButtonProps>, number[], number]>([
  ['every press counts', {}, [0, 300], 2],
  ['no press counts', { disableSubmit: true }, [0, 1100], 0],
  ['a disabled button with an icon does not act either', { disabled: true, children: <></> }, [0], 0],
  ['one press a second', { maxSubmitCount: 1 }, [0, 300, 1100], 2],
  ['two presses a second', { maxSubmitCount: 2 }, [0, 100, 200], 2],
  ['none within half a second', { delaySubmit: 500 }, [0, 200, 600], 2],
])('%s, and each is told before it acts', (_, limits, times, expected) => {
  const log: string[] = [];
  render(
    <Provider store={createAppStore()}>
      <TrackedButton aria-label="Post" {...limits} eventAction="post" onPress={() => log.push('acts')} />
    </Provider>,
  );
  connectTracker((action) => log.push(action));

  let now = 0;
  for (const time of times) {
    // The times are counted from the first press, so the clock moves by the difference: 0, 300,
    // 1100 advances by 0, 300 and 800. The last step passes 1000, where the counter goes back to
    // zero.
    act(() => jest.advanceTimersByTime(time - now));
    now = time;
    fireEvent.press(screen.getByRole('button', { name: 'Post' }));
  }
  expect(log).toEqual(Array(expected).fill(['post', 'acts']).flat());
});
