/*
 * Plays saving and sharing an article through the whole navigator, as a member would, with single
 * requests made to fail on the way. The store and its sign-in are shared by both tests, while the
 * app is rendered anew and moved to article 8 before each one. `OverlayHost` is rendered beside
 * the navigator, outside its screens.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { createAppStore } from '@/core/start/createAppStore';
import { navigate, navigationRef } from '@/navigation/NavigationService';
import { AppNavigator } from '@/navigation/tree';
import { OverlayHost } from '@/platform/Overlay';

import { failOnce, press, pressAbove, runDevServer, signIn } from '../../../devserver/testing';

runDevServer();
const store = createAppStore();
const entry = () => store.getState().entities.articles[8];

beforeAll(() => signIn(store));
beforeEach(async () => {
  render(
    <Provider store={store}>
      <AppNavigator />
      <OverlayHost />
    </Provider>,
  );
  act(() => navigate('Article', { articleId: 8, slug: 'how-much-water-is-enough-', title: 'How much water?' }));
});

test('an article is saved in a folder made on the way; a refused save keeps the note', async () => {
  // Must be set before the press, since the save screen asks for the folders as soon as it mounts.
  await failOnce('/v2/usernotebookfolders');
  await press('Save');
  // The error's title is what the member presses to load the folders again.
  await press('Internal Server Error');
  await press('Create a New Folder');
  fireEvent.changeText(await screen.findByLabelText('Folder name'), 'Kitchen');
  await pressAbove('Create new folder!');
  // Hidden elements count too, so the name is found even while the form is hidden from
  // accessibility queries.
  await screen.findByText('Kitchen', { includeHiddenElements: true });

  const note = await screen.findByLabelText('Input Article Notes');
  fireEvent.changeText(note, ' Ask Theo ');
  // 255 less the 8 characters of the trimmed note.
  expect(screen.getByText('247 chars remaining')).toBeVisible();
  await failOnce('/v2/usernotebookfolders');
  await press('Save');
  await pressAbove('OK');
  expect(screen.getByDisplayValue(' Ask Theo ')).toBeVisible();

  // Waits as long as the save button's `delaySubmit` before pressing it again.
  await new Promise((done) => setTimeout(done, 1500));
  await press('Save');
  expect(await screen.findByRole('button', { name: 'Saved' })).toBeVisible();
  // The record holds the note without the spaces around it.
  expect(entry()).toMatchObject({ articleNote: 'Ask Theo' });
});

test('an article is sent to a friend, whose address stays when that fails', async () => {
  await press('Share this article');
  expect(await screen.findByRole('button', { name: 'Share' })).toBeDisabled();
  fireEvent.press(screen.getByRole('radio', { name: 'With a link' }));
  await press('Share');

  const email = await screen.findByLabelText('Email');
  fireEvent.changeText(email, 'theo');
  expect(screen.getByText('Invalid Email')).toBeVisible();
  fireEvent.changeText(email, 'theo@example.org ');
  await failOnce('/v2/articles/share-by-link');
  await press('SEND');
  await pressAbove('OK');
  // Sending again without typing shows that the address outlived the failure.
  await press('SEND');
  expect(await screen.findByText('This link has been successfully sent to theo@example.org')).toBeVisible();
  await pressAbove('OK');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Article'));
});
