/*
 * Runs the navigator and the services against the development server and follows a push message
 * from the platform to the screen. Each test signs in and renders first, then plays the part of
 * the system through `devPush`. The outcome is read where it shows: in the server's list of
 * devices, in the current route or in the text on the screen. As most effects come later than the
 * call that causes them, they are waited for.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { signOut } from '@/auth/session/loginActions';
import { api } from '@/core/config/api';
import { createAppStore } from '@/core/start/createAppStore';
import { navigate, navigationRef, pop, popToRoot } from '@/navigation/NavigationService';
import { AppNavigator } from '@/navigation/tree';
import { push } from '@/platform/push';
import { devPush } from '@/platform/push.web';
import Services from '@/services/Services';

import { devicesOf } from '../../../devserver/push';
import { runDevServer, signIn } from '../../../devserver/testing';

runDevServer();

/**
 * Signs in before rendering, so that the services mount for a member who is already there. The
 * store is returned for tests that dispatch to it themselves.
 */
const start = async (userid?: string) => {
  const store = createAppStore();
  await signIn(store, userid);
  render(
    <Provider store={store}>
      <AppNavigator />
      <Services />
    </Provider>,
  );
  return store;
};
/**
 * Name and parameters in one pair, so that a single comparison covers both; both are undefined
 * while there is no current route.
 */
const opened = () => {
  const { name, params } = navigationRef.getCurrentRoute() ?? {};
  return [name, params];
};

test('the server knows the newest token of the device, and none after log-out', async () => {
  const fault = { path: '/v2/notification/validate-token', status: 500, times: 1 };
  // The first token is read before the start, because the failed check makes the application
  // replace it.
  const [first, second] = [await push.getToken(), 'second'];
  await fetch(`${api.baseURL}/dev/faults`, { method: 'POST', body: JSON.stringify(fault) });
  const store = await start('theo.larkin@example.org');
  // The server finds the first one dead.
  await waitFor(() => expect(devicesOf(2)).toHaveLength(2));
  // Renewing registers the new token without unregistering the old one, so both are listed, the
  // old one first.
  expect(devicesOf(2)).toEqual([first, await push.getToken()]);

  // The platform has to give out the second token as well: the refresh event only sets off a
  // registration, which then asks for the token again.
  jest.spyOn(push, 'getToken').mockResolvedValue(second);
  act(() => devPush.refreshToken(second));
  await waitFor(() => expect(devicesOf(2)).toContain(second));
  act(() => void store.dispatch(signOut()));
  await waitFor(() => expect(devicesOf(2)).not.toContain(second));
});

test('a tapped message opens what it is about, and nothing that it cannot open', async () => {
  const launch = { id: 'launch', data: { notificationUuid: 'a', postId: '4' } };
  jest.spyOn(push, 'getLaunchMessage').mockResolvedValue(launch);
  await start();
  await waitFor(() => expect(opened()).toEqual(['PostDetail', { postId: 4 }]));

  // The parameters of such a message are JSON inside a string, not an object.
  const custom = (routeName: string, params = '') => ({ pageType: 'custom_push_notification', routeName, params });
  const room = { id: '8', displayName: 'Theo', userId: 2, isLoadRoomDetail: true, isAdvisoryCouncil: true };
  // Ids arrive as strings; post, article and user ids become numbers, while the room keeps its
  // '8'. Broken JSON still opens a page that needs no parameters. A profile without its user, or a
  // name such as 'constructor', which plain objects inherit, leaves the member on NewFeed.
  const taps: [object, string, object?][] = [
    [{ postId: '5', pageType: 'like_on_post' }, 'PostDetail', { postId: 5 }],
    [{ articleId: '3', slug: 'what-to-ask-at-your-next-appointment' }, 'Article', { articleId: 3 }],
    [{ roomId: '8', userId: '2', displayName: 'Theo', isAdvisoryCouncil: 'true' }, 'ChatDetail', { room }],
    [custom('UserProfile', '{"userId":"6"}'), 'UserProfile', { userId: 6 }],
    [custom('MyTopic', '{"broken'), 'MyTopic'],
    [custom('UserProfile'), 'NewFeed'],
    [custom('constructor'), 'NewFeed'],
    [{ pageType: 'chat_message' }, 'NewFeed'],
  ];
  for (const [data, name, params] of taps) {
    // Every case starts from NewFeed, so a message that opens nothing is known by the route
    // staying there.
    act(() => {
      popToRoot();
      navigate('NewFeed');
    });
    act(() => devPush.tap({ data: { notificationUuid: 'b', ...data } }));
    await waitFor(() => expect(opened()).toEqual([name, params && expect.objectContaining(params)]));
  }

  // A post takes the place of the one that is open, also of itself: what is new of it shall be loaded.
  for (const postId of ['5', '6', '6']) act(() => devPush.tap({ data: { notificationUuid: 'b', postId } }));
  await waitFor(() => expect(opened()).toEqual(['PostDetail', { postId: 6 }]));
  // Three taps have left a single PostDetail on the stack, so one step back is enough to reach
  // NewFeed.
  act(() => pop());
  expect(opened()).toEqual(['NewFeed', undefined]);
});

test('a message is announced unless its room is open, and a tap on it goes to that room', async () => {
  await start();
  // The body serves as the id too, which makes each message a distinct one.
  const receive = (roomId: string, body: string) =>
    act(() => devPush.receive({ id: body, body, data: { notificationUuid: 'c', roomId, pageType: 'chat_message' } }));
  act(() => navigate('ChatDetail', { room: { id: '8' } }));
  receive('8', 'Read already');
  expect(screen.queryByText('Read already')).toBeNull();
  receive('9', 'From elsewhere');
  expect(await screen.findByText('From elsewhere')).toBeOnTheScreen();

  act(() => devPush.tap({ data: { notificationUuid: 'c', roomId: '9' } }));
  await waitFor(() => expect(opened()).toEqual(['ChatDetail', { room: expect.objectContaining({ id: '9' }) }]));
});
