/*
 * Checks that `screen` recovers from a failed import. The library's `screen` is renamed to `shown`
 * to leave the name free.
 */
import { render, screen as shown } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { createAppStore } from '@/core/start/createAppStore';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';

import { press } from '../../devserver/testing';
import { screen } from './screen';

test('a page whose code did not arrive can be tried again', async () => {
  // The rejection is used up by the first call; later calls resolve to the page.
  const load = jest.fn().mockRejectedValueOnce(new Error('no network'));
  load.mockResolvedValue({ default: () => <ButtonCustom title="Here" /> });
  const Page = screen(load);
  render(
    <Provider store={createAppStore()}>
      <Page />
    </Provider>,
  );
  await press('Error when loading, click to refresh');
  // `findByText` waits, since the second load also ends asynchronously.
  expect(await shown.findByText('Here')).toBeVisible();
});
