/*
 * Checks against the development server that news from the realtime database reaches the signed-in
 * member, and nobody else's does. The tests of counters and account notices run the app's services
 * with a real store; the one about rooms calls `RealtimeService` directly. `write` changes
 * documents, and `followed` shows which are listened to, so a test can wait until the
 * subscriptions stand before it writes. Each test ends with a logout, which leaves no listener
 * behind for the next.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { logOutHandle } from '@/auth/session/loginActions';
import { api } from '@/core/config/api';
import { createAppStore } from '@/core/start/createAppStore';
import { newsFeedLoad } from '@/feed/newsFeed/newsFeedActions';
import { OverlayHost } from '@/platform/Overlay';
import { handleConnectionChange } from '@/services/network/network';
import Services from '@/services/Services';
// Loaded before the tests: translating the database's client for the first time takes longer than they wait.
import '@/platform/realtimeDatabase';

import { dropClients } from '../../../devserver/realtime/channel';
import { listeners, write } from '../../../devserver/realtime/documents';
import { runDevServer, signIn } from '../../../devserver/testing';
import { RealtimeService } from './RealtimeService';

runDevServer();

const post = (path: string, body: object) =>
  fetch(`${api.baseURL}${path}`, { method: 'POST', body: JSON.stringify(body) });
/** The documents that members follow. */
const followed = () => [...listeners].flatMap(({ targets }) => [...targets.values()].map(({ path }) => path)).sort();
/**
 * In alphabetical order, because `followed` sorts its paths and `toEqual` compares the order too.
 */
const own = ['events/banned', 'events/deleted', 'posts/1', 'recommendations/1'];

/**
 * Returns before the subscriptions stand; callers wait for `followed` themselves.
 */
const start = async () => {
  const store = createAppStore();
  await signIn(store);
  render(
    <Provider store={store}>
      <Services />
      <OverlayHost />
    </Provider>,
  );
  return store;
};
const counts = (countNewPost: number) => ({ countNewPost, isShow: true, message: `${countNewPost} new posts` });

test('counters follow the server, also after a lost connection and a refused sign-in, until the member leaves', async () => {
  // Fails a single time, so the first request for the database token is refused and the next one
  // gets through.
  await post('/dev/faults', { path: '/v2/chat/get-token-login-firebase', status: 500, times: 1 });
  const asked = jest.spyOn(globalThis, 'fetch');
  // Written before the member signs in, so that both documents already hold something when the
  // listening begins.
  write({ 'posts/1': counts(7), 'events/deleted': { userId: 1 } });
  const store = await start();
  const newPosts = () => store.getState().socialWall.countNewPostCommunity;
  store.dispatch(newsFeedLoad({ pageNumber: 0 }));
  await waitFor(() => expect(store.getState().newsFeed.data).not.toEqual([]));
  // Other requests are recorded as well, so the token's call is searched for by its address; -1
  // means that it has not been made yet.
  const firstTry = () => asked.mock.calls.findIndex(([url]) => String(url).includes('login-firebase'));
  await waitFor(() => expect(firstTry()).not.toBe(-1));
  // The recorded result is the promise of `fetch`. Awaiting it makes sure that the refusal has
  // arrived; otherwise the empty list below could merely mean that it was too early.
  await asked.mock.results[firstTry()]?.value;
  expect(followed()).toEqual([]);
  // Going offline and online again brings the second attempt, which is no longer refused.
  for (const isConnected of [false, true]) act(() => void store.dispatch(handleConnectionChange({ isConnected })));
  await waitFor(() => expect(followed()).toEqual(own));

  // What the documents held already is no news.
  expect(newPosts()).not.toBe(7);
  // A change from 7 to 8 after the listening began does count as news.
  write({ 'posts/1': counts(8) });
  await waitFor(() => expect(newPosts()).toBe(8));
  await post('/dev/articles', {});
  write({ 'recommendations/1': { changed: 1 } });
  await waitFor(() => expect(store.getState().newsFeed.articleCount?.countNewArticles).toBe(1));

  // The 9 is written after the connections are cut, so it can arrive only if the client connects
  // again by itself.
  dropClients();
  write({ 'posts/1': counts(9) });
  await waitFor(() => expect(newPosts()).toBe(9));

  act(() => void store.dispatch(logOutHandle()));
  await waitFor(() => expect(followed()).toEqual([]));
});

// Each row gives the word for the title, the act that ends the account and the notice that must
// appear.
test.each([
  ['deleted', () => post('/dev/realtime', { 'events/deleted': { userId: 1 } }), 'Your account has been deleted!'],
  ['blocked', () => post('/dev/ban', { userId: 1 }), 'Your account has been blocked, contact admin to support'],
])('a member whose account is %s elsewhere is told', async (_, end, notice) => {
  // Names this member before anyone listens: an old deletion must not count as a new one.
  write({ 'events/deleted': { userId: 1 } });
  const store = await start();
  await waitFor(() => expect(followed()).toEqual(own));
  // The deletion of member 2 must leave member 1 without a notice. It also changes the document,
  // so that writing member 1 again is a real change.
  await post('/dev/realtime', { 'events/deleted': { userId: 2 } });
  expect(screen.queryByText(notice)).toBeNull();
  await end();
  expect(await screen.findByText(notice)).toBeOnTheScreen();
  act(() => void store.dispatch(logOutHandle()));
  await waitFor(() => expect(followed()).toEqual([]));
});

test('messages and rooms reach their members alone', async () => {
  const room = (id: number, ...members: number[]) => ({
    roomId: id,
    participants: Object.fromEntries(members.map((userId) => [userId, { userId }])),
  });
  // Member 2 belongs to room 1 only. Room 2 has a message waiting, so a leak would show up at
  // once.
  write({ 'rooms/1': room(1, 2, 3), 'rooms/2': room(2, 3, 4), 'rooms/2/messages/5': { messageId: 5 } });
  expect(await RealtimeService.auth('wrong')).toBe(false);
  expect(await RealtimeService.auth('realtime.2')).toBe(true);
  // Collects what every listener hears, in order. The two subscriptions that must stay silent
  // would add a text and so break the comparisons below.
  const heard: unknown[] = [];
  RealtimeService.subscribeRoomChat(2, (rooms) => heard.push(rooms.map(({ roomId }) => roomId)));
  RealtimeService.subscribeRoomChat(4, () => heard.push('the rooms of another'));
  RealtimeService.subscribeMessageChat(2, 0, () => heard.push('messages of others'));
  // A negative id is turned down before the database is asked, so there is not even a function to
  // end it.
  expect(RealtimeService.subscribeMessageChat(1, -1, () => undefined)).toBeUndefined();
  RealtimeService.subscribeMessageChat(1, 0, (all) => heard.push(all.map(({ messageId }) => messageId)));
  // Room 1 is reported, but its empty message list is not, because the service passes on only
  // lists that hold something.
  await waitFor(() => expect(heard).toEqual([[1]]));

  // Written as 11 before 9, but heard as one list in the order of the ids.
  write({ 'rooms/1/messages/11': { messageId: 11 }, 'rooms/1/messages/9': { messageId: 9 } });
  await waitFor(() => expect(heard).toEqual([[1], [9, 11]]));
  await RealtimeService.logout();
});
