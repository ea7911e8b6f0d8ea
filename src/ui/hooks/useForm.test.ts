/*
 * Submits a form twice, first with two empty fields and then filled in: the first time must focus
 * `city` and send nothing, the second must send and leave the focus alone.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useForm } from './useForm';

test('a refused form puts the cursor into the first field to mend, which may be out of sight', () => {
  const sent: object[] = [];
  const focused: string[] = [];
  const { result } = renderHook(() =>
    useForm({
      initial: { name: 'June', city: '', street: '' },
      validate: ({ city, street }) => ({ name: false, city: !city && 'missing', street: !street && 'missing' }),
      onSubmit: (values) => sent.push(values),
    }),
  );
  // The fields register in another order than `validate` lists them, so focusing `city` shows that
  // the order of the errors decides.
  for (const name of ['street', 'name', 'city'] as const) {
    result.current.field(name).ref({ focus: () => focused.push(name) });
  }
  act(() => result.current.submit());
  expect([focused, sent]).toEqual([['city'], []]);

  // Has an `act` of its own, because `submit` uses the values of the render it came from.
  act(() => result.current.setValues({ name: 'June', city: 'Larkhaven', street: 'Mill Lane' }));
  act(() => result.current.submit());
  expect([focused, sent.length]).toEqual([['city'], 1]);
});
