/*
 * Drives the notebook's actions through a real store against the development server. The steps of
 * the single test build on each other: the folders created first are later filled, renamed and
 * deleted, so their order matters.
 */
import { waitFor } from '@testing-library/react-native';

import { articleLoad, articleSave } from '@/article/records/articleActions';
import { createAppStore } from '@/core/start/createAppStore';

import { runDevServer, signIn } from '../../../devserver/testing';
import * as actions from './myNotebookActions';
import { myNotebookDataSelector } from './myNotebookSelectors';

runDevServer();
const store = createAppStore();
const names = () => myNotebookDataSelector(store.getState()).map((folder) => folder.userNoteBookFolders.userFolder);
/**
 * Turns the action's callbacks into a promise that resolves with the new folder's keys and rejects
 * with the error.
 */
const create = (userFolder: string) =>
  new Promise<string[]>((onSuccess, onFail) =>
    store.dispatch(actions.myNotebookCreate({ userFolder, userNoteBookFolderId: null, onSuccess, onFail })),
  );

test('folders are made, renamed and deleted, and an article in a deleted one is saved no longer', async () => {
  await signIn(store);
  store.dispatch(actions.myNotebookLoad());
  await waitFor(() => expect(names()).toEqual(['Saved', 'For my next appointment', 'Recipes']));

  // Each create is awaited before the next, which fixes the order in the list. Keys are strings,
  // while the later actions take numeric ids.
  const [first, second] = [await create('For Theo'), await create('Travel')].map(([key]) => Number(key)) as [
    number,
    number,
  ];
  // Differs from `Travel` in case alone, and is still refused.
  await expect(create('travel')).rejects.toThrow('You already have a folder called travel');

  // The article has to be among the entities before its folder can be observed there.
  await new Promise((cb) => store.dispatch(articleLoad({ slug: 'how-much-water-is-enough-', cb })));
  const article = () => store.getState().entities.articles[8];
  store.dispatch(articleSave({ articleId: 8, articleNote: '', userNoteBookFolderId: first }));
  await waitFor(() => expect(article()?.userNoteBookFolderId).toBe(first));

  // Both requests go out without a wait between them. The final list proves both: the first folder
  // is gone, and the second has kept its place under a new name.
  store.dispatch(actions.myNotebookUpdate({ userNoteBookFolderId: second, userFolder: 'By train' }));
  store.dispatch(actions.myNotebookDelete({ folderId: first }));
  await waitFor(() => expect(names()).toEqual(['Saved', 'For my next appointment', 'Recipes', 'By train']));
  expect(article()?.userNoteBookFolderId).toBeNull();
});
