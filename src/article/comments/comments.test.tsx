/*
 * Walks through writing, changing and deleting a comment in the whole app, with the real navigator
 * and store against the development server. The tests build on each other: the second one edits
 * the comment that the first has posted, so they must run in this order and cannot run alone.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { AppEventBus } from '@/core/session/AppEventBus';
import { createAppStore } from '@/core/start/createAppStore';
import { navigate, navigationRef } from '@/navigation/NavigationService';
import { AppNavigator } from '@/navigation/tree';
import { OverlayHost } from '@/platform/Overlay';

import { failOnce, press, pressAbove, runDevServer, signIn } from '../../../devserver/testing';

runDevServer();
/**
 * One store for all tests, so the login and the drafts outlive each render.
 */
const store = createAppStore();
const water = { articleId: 8, slug: 'how-much-water-is-enough-', title: 'How much water is enough?' };

const route = () => navigationRef.getCurrentRoute()?.name;
/** For half a second a second press counts as part of the first, also in what has opened above. */
const pause = () => act(() => new Promise<void>((done) => setTimeout(done, 500)));
const write = async (text: string) => fireEvent.changeText(await screen.findByLabelText('Write your comment'), text);

beforeAll(() => signIn(store));
beforeEach(async () => {
  render(
    <Provider store={store}>
      <AppNavigator />
      <OverlayHost />
    </Provider>,
  );
  act(() => navigate('Article', water));
  // Matches "Comment", "Comments" and "3 Comments", as the label changes with the number of
  // comments.
  await press(/^(\d+ )?Comments?$/);
});

test('a comment that was not sent stays, even when its page is left; the first one leads to the list', async () => {
  await press('Post comment');
  expect(await screen.findByText('Comment is required')).toBeVisible();
  // Without the wait the next press on the same button would count as part of the first.
  await pause();

  // Only the next request fails, so the second press on "Post comment" below succeeds without
  // further setup.
  await failOnce('/v2/community/activities/comment');
  await write('Three glasses, and soup.');
  await press('Post comment');
  await pressAbove('OK');
  act(() => navigationRef.goBack());
  await press(/^(\d+ )?Comments?$/);
  // The page was closed and opened anew, so these words can come only from the kept draft.
  expect(await screen.findByDisplayValue('Three glasses, and soup.')).toBeVisible();

  await press('Post comment');
  expect(await screen.findByText(/Three glasses, and soup/)).toBeVisible();
  expect(route()).toBe('CommentArticleList');
});

test('an own comment is changed and deleted; the empty list closes', async () => {
  await press('Open menu Comment');
  await pressAbove('Edit comment');
  await failOnce('/v2/community/activities/comment');
  fireEvent.changeText(await screen.findByDisplayValue('Three glasses, and soup.'), 'Four glasses.');
  await press('Save');
  await pressAbove('OK');
  // The failed save leaves the member on the page with the changed words still in the field.
  expect(screen.getByDisplayValue('Four glasses.')).toBeVisible();
  await press('Save');
  expect(await screen.findByText(/Four glasses/)).toBeVisible();
  await waitFor(() => expect(route()).toBe('CommentArticleList'));

  // Spied on only now, so that the first recorded call is the reload which the blocking sets off.
  const loaded = jest.spyOn(globalThis, 'fetch');
  act(() => AppEventBus.notifyBlockUser(2));
  expect(String(loaded.mock.calls[0]?.[0])).toContain('/v2/articles/8/article-reactions-formatted');
  expect(await screen.findByText(/Four glasses/)).toBeVisible();

  await press('Open menu Comment');
  await pressAbove('Delete comment');
  await pressAbove('OK');
  // The deleted comment was the last activity, so all counts are 0 and the list closes by itself.
  await waitFor(() => expect(route()).toBe('Article'));
});
