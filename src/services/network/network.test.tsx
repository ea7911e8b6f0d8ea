/*
 * Takes the connection away and gives it back by dispatching handleConnectionChange, and watches
 * the banner, ApiClient and the reload view react through one store.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ApiClient } from '@/core/http/apiClient';
import { createAppStore } from '@/core/start/createAppStore';
import { ErrorReloadView } from '@/ui/layout/ErrorReloadView';
import { NoInternetBanner } from '@/ui/overlays/NoInternetBanner';

import { handleConnectionChange } from './network';

test('offline, a bar tells so and requests fail at once; what has failed tries again with the new connection', async () => {
  const store = createAppStore();
  const reload = jest.fn();
  // The void keeps the result of dispatch from act, which would treat a returned promise as
  // asynchronous work.
  const connect = (isConnected: boolean) => act(() => void store.dispatch(handleConnectionChange({ isConnected })));
  const isTold = () => screen.queryByText('You are not connected to Internet') !== null;
  render(
    <Provider store={store}>
      <NoInternetBanner />
      <ErrorReloadView onRefresh={reload} />
    </Provider>,
  );

  connect(false);
  expect(isTold()).toBe(true);
  await expect(ApiClient.get('/v2/articles')).rejects.toThrow(
    'Unable to connect. Please check your internet connection',
  );

  connect(true);
  expect([isTold(), reload.mock.calls.length]).toEqual([false, 1]);

  connect(false);
  // Closing the bar outlasts a reconnection: the next loss of connection does not bring it back.
  fireEvent.press(screen.getByLabelText('Close'));
  connect(true);
  connect(false);
  expect(isTold()).toBe(false);
});
