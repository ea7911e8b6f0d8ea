/*
 * Keeps the order of the folders as a list of keys, together with the background pictures and the
 * loading flag. The folder records live in the entities, so a rename needs no handler here.
 */
import { createSliceReducer } from '@/core/store/reducer';

import * as actions from './myNotebookActions';
import type { NotebookBackground } from './myNotebookTypes';

interface MyNotebookState {
  /** Keys of `entities.notebooks`; new folders come last until the list is loaded again. */
  data: string[];
  backgrounds: NotebookBackground[];
  isLoadingNotebook: boolean;
}

const initial: MyNotebookState = { data: [], backgrounds: [], isLoadingNotebook: false };

export const myNotebook = createSliceReducer(initial, (on) => {
  on(actions.myNotebookLoad, () => ({ isLoadingNotebook: true }));
  on(actions.myNotebookLoadSuccess, (_, { payload }) => ({ data: payload.data, isLoadingNotebook: false }));
  // The keys of an earlier load stay, so the list remains visible.
  on(actions.myNotebookLoadFailure, () => ({ isLoadingNotebook: false }));
  on(actions.myNotebookCreateSuccess, ({ data }, { payload }) => ({ data: [...data, ...payload.data] }));
  // Keys are strings and the payload is a number: without `String`, `'12' !== 12` would keep the
  // deleted folder.
  on(actions.myNotebookDeleteSuccess, ({ data }, { payload }) => ({
    data: data.filter((key) => key !== String(payload.data)),
  }));
  on(actions.myNotebookBackgroundLoadSuccess, (_, { payload }) => ({ backgrounds: payload.data }));
});
