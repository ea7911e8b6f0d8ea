/*
 * Plays a choice in InputPicker through the iOS picker, then takes the options away to see that
 * only the value remains.
 */
import { Picker } from '@react-native-picker/picker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { createAppStore } from '@/core/start/createAppStore';

import { InputPicker } from './InputPicker';

jest.useFakeTimers();

const items = ['Female', 'Male', 'Other'].map((value) => ({ label: value, value }));

test('on iOS an option counts when Done is pressed; without options there is nothing to open', () => {
  const choose = jest.fn();
  const field = (options: typeof items) => (
    <Provider store={createAppStore()}>
      <InputPicker label="Gender" items={options} value="Female" onChangeValuePicker={choose} />
    </Provider>
  );
  const { rerender } = render(field(items));
  // Both rounds pick "Other", yet one call is expected in the end, so Cancel must not report
  // anything. The index is 3 because 0 belongs to the row that chooses nothing.
  for (const button of ['Cancel', 'Done']) {
    fireEvent.press(screen.getByRole('combobox', { name: 'Gender' }));
    act(() => jest.advanceTimersByTime(500));
    act(() => screen.UNSAFE_getByType(Picker).props.onValueChange('Other', 3));
    fireEvent.press(screen.getByText(button));
    act(() => jest.advanceTimersByTime(500));
  }
  expect(choose.mock.calls).toEqual([['Other', 3]]);

  // With no options left "Female" has no label to be found, and the field falls back to the value
  // itself.
  rerender(field([]));
  expect(screen.queryByRole('combobox')).toBeNull();
  expect(screen.getByText('Female')).toBeOnTheScreen();
});
