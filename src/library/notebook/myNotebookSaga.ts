/*
 * Connects each notebook request to its API call and to the actions that report the outcome.
 * Loading and creating have workers of their own, because their folders must be split into records
 * and keys; the other requests hand the result straight to a success action. Changes to existing
 * folders are tracked per folder id.
 */
import { put } from 'typed-redux-saga';

import { entitiesUpdate } from '@/core/entities/entities';
import { entitySchemas, splitRecords } from '@/core/entities/entitySchemas';
import { refused } from '@/core/store/request';
import { ask, latest, latestPer, load, watcher } from '@/core/store/watcher';

import * as actions from './myNotebookActions';
import { myNotebookApi as api } from './myNotebookApi';
import type { NotebookFolder } from './myNotebookTypes';

/**
 * Puts the folders into the entities and returns their keys, which are what the notebook's slice
 * stores.
 */
function* storeFolders(folders: NotebookFolder[]) {
  const { entities, keys } = splitRecords(folders, entitySchemas.notebook);
  // Must come before the success action that carries the keys: the selector skips a key without a
  // record, so the folders would be missing until the records arrived.
  yield* put(entitiesUpdate(entities));
  return keys;
}

function* loadFolders() {
  const data = yield* storeFolders(yield* ask(api.apiGetMyNotebook));
  yield* put(actions.myNotebookLoadSuccess({ data }));
}

/**
 * The new folder goes through the same storing step as a loaded list, here with a single entry.
 */
function* createFolder({ payload }: ReturnType<typeof actions.myNotebookCreate>) {
  const data = yield* storeFolders(yield* ask(api.apiMyNotebookNewFolder, payload));
  yield* put(actions.myNotebookCreateSuccess({ data }));
  // Called last, so the caller finds the folder in both the entities and the list.
  payload.onSuccess?.(data);
}

/**
 * Tells `latestPer` which requests belong together: changes to folders 3 and 4 get different keys
 * and do not displace each other.
 */
const ofFolder = ({ payload }: { payload: { userNoteBookFolderId: number } }) => payload.userNoteBookFolderId;

/** Several folders may be changed one right after the other: each has its own answer. */
export const myNotebookWatcher = watcher(
  latest(actions.myNotebookLoad, loadFolders, actions.myNotebookLoadFailure),
  latest(actions.myNotebookCreate, createFolder, refused(actions.myNotebookCreateFailure)),
  latestPer(
    actions.myNotebookUpdate,
    ofFolder,
    load(api.apiUpdateMyNotebook, (data) => actions.myNotebookUpdateSuccess({ data })),
    actions.myNotebookUpdateFailure,
  ),
  latestPer(
    actions.myNotebookDelete,
    ({ payload }) => payload.folderId,
    load(api.apiDeleteMyNotebook, actions.myNotebookDeleteSuccess),
    actions.myNotebookDeleteFailure,
  ),
  latest(
    actions.myNotebookBackgroundLoad,
    load(api.apiGetBackgroundMyNotebook, (data) => actions.myNotebookBackgroundLoadSuccess({ data })),
    actions.myNotebookBackgroundLoadFailure,
  ),
  latestPer(
    actions.myNotebookBackgroundUpdate,
    ofFolder,
    load(api.apiChangeBackgroundMyNotebook, (data) => actions.myNotebookBackgroundUpdateSuccess({ data })),
    actions.myNotebookBackgroundUpdateFailure,
  ),
);
