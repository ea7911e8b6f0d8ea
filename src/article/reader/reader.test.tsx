/*
 * Drives the whole navigator against the development server, as a member would: by pressing texts
 * and waiting for others to appear. One store and one sign-in serve both tests, so records loaded
 * by the first are still there in the second.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { createAppStore } from '@/core/start/createAppStore';
import { navigate, navigationRef } from '@/navigation/NavigationService';
import { AppNavigator } from '@/navigation/tree';

import { failOnce, runDevServer, signIn } from '../../../devserver/testing';

runDevServer();
const store = createAppStore();

const walk = { articleId: 1, slug: 'a-short-walk-after-lunch-is-good-for-your-eyes-too', title: 'A short walk' };
const water = { articleId: 8, slug: 'how-much-water-is-enough-', title: 'How much water is enough?' };

const open = (article: typeof walk) => {
  render(<AppNavigator />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  act(() => navigate('Article', article));
};

beforeAll(() => signIn(store));

test('an article that cannot be loaded offers to try again, and a link in its text opens another one above it', async () => {
  // The feed would bring the text as well.
  await failOnce('/v2/articles/newsfeed');
  // Fails a single time, so the press on the error message below can load the article.
  await failOnce('/v2/articles/reading-pane');
  open(walk);
  fireEvent.press(await screen.findByText('Internal server error', { exact: false }));

  fireEvent.press(await screen.findByText('questions for the doctor'));
  expect(await screen.findByText('1. How are my eyes today?')).toBeVisible();
  expect(await screen.findByText('Telling the children')).toBeVisible();
  // The link in the text has led to a different article than the one opened first.
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ articleId: 3 });

  // The first reader stays mounted under the second but counts as hidden, which the query would
  // skip without includeHiddenElements.
  expect(screen.getByText('Start with ten minutes', { includeHiddenElements: true })).toBeOnTheScreen();
});

test('an article without reactions asks whether it was useful, until the member answers', async () => {
  open(water);
  const question = 'Was this article useful? Click to rate it!';
  expect(await screen.findByText(question)).toBeVisible();
  expect(await screen.findByText('Other New Articles For Me')).toBeVisible();
  fireEvent.press(screen.getByText('Useful'));
  // Checked without waiting: the press raises the count from 0 to 1 before the server answers.
  expect(screen.queryByText(question)).toBeNull();
  // Waits for the record itself, which changes only through the server's answer.
  await waitFor(() => expect(store.getState().entities.articles[8]).toMatchObject({ isMyReact: true }));
});
