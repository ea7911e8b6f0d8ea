/*
 * Defines the actions that carry the notebook's requests to the saga and its answers to the
 * reducers. A request holds what the API call needs, and the saga answers with the matching
 * success or failure. Loading and creating succeed with keys alone, because the saga has already
 * put the folder records into the entities. Renaming and changing a background succeed with folder
 * data, which the entity reducer applies.
 */
import type { NotebookEntry } from '@/article/records/articleTypes';
import { createAction, payload } from '@/core/store/action';
import type { Callbacks } from '@/core/store/request';

import type { NotebookBackground, NotebookFolder } from './myNotebookTypes';

type Failed = { error: Error };

export const myNotebookLoad = createAction('MY_NOTEBOOK_LOAD_REQUEST');
export const myNotebookLoadSuccess = createAction('MY_NOTEBOOK_LOAD_SUCCESS', payload<{ data: string[] }>());
export const myNotebookLoadFailure = createAction('MY_NOTEBOOK_LOAD_FAILURE', payload<Failed>());

/** The id is null: the server gives the new folder its own. */
export interface NewFolder {
  userFolder: string;
  userNoteBookFolderId: null;
}
/**
 * The callbacks tell the caller directly how its own request ended; `onSuccess` receives a list
 * with the one new key.
 */
export const myNotebookCreate = createAction('MY_NOTEBOOK_CREATE_REQUEST', payload<NewFolder & Callbacks<string[]>>());
/**
 * Shaped like the success of a load, but these keys are appended to the list, whereas a load
 * replaces it.
 */
export const myNotebookCreateSuccess = createAction('MY_NOTEBOOK_CREATE_SUCCESS', payload<{ data: string[] }>());
export const myNotebookCreateFailure = createAction('MY_NOTEBOOK_CREATE_FAILURE', payload<Failed>());

export interface FolderName {
  userNoteBookFolderId: number;
  userFolder: string;
}
export const myNotebookUpdate = createAction('MY_NOTEBOOK_UPDATE_REQUEST', payload<FolderName>());
/**
 * The id and the name are certain, other folder fields may come along. The entity reducer spreads
 * whatever is present over the stored folder.
 */
export const myNotebookUpdateSuccess = createAction(
  'MY_NOTEBOOK_UPDATE_SUCCESS',
  payload<{ data: FolderName & Partial<NotebookFolder['userNoteBookFolders']> }>(),
);
export const myNotebookUpdateFailure = createAction('MY_NOTEBOOK_UPDATE_FAILURE', payload<Failed>());

/**
 * The id also keys the request in the saga, so deletions of different folders stay apart.
 */
export const myNotebookDelete = createAction('MY_NOTEBOOK_DELETE_REQUEST', payload<{ folderId: number }>());
/** Brings the deleted folder's id and the articles that lay in it. */
export const myNotebookDeleteSuccess = createAction(
  'MY_NOTEBOOK_DELETE_SUCCESS',
  payload<{ data: number; articleId?: number[] }>(),
);
export const myNotebookDeleteFailure = createAction('MY_NOTEBOOK_DELETE_FAILURE', payload<Failed>());

export const myNotebookBackgroundLoad = createAction('MY_NOTEBOOK_BACKGROUND_LOAD_REQUEST');
/**
 * The pictures themselves travel in the payload and are kept in the notebook's own slice, not
 * among the entities.
 */
export const myNotebookBackgroundLoadSuccess = createAction(
  'MY_NOTEBOOK_BACKGROUND_LOAD_SUCCESS',
  payload<{ data: NotebookBackground[] }>(),
);
export const myNotebookBackgroundLoadFailure = createAction('MY_NOTEBOOK_BACKGROUND_LOAD_FAILURE', payload<Failed>());

/**
 * `value` is the number of the chosen `NotebookBackground`, not its `uri`.
 */
export interface BackgroundChoice {
  userNoteBookFolderId: number;
  value: number;
}
export const myNotebookBackgroundUpdate = createAction(
  'MY_NOTEBOOK_BACKGROUND_UPDATE_REQUEST',
  payload<BackgroundChoice>(),
);
/**
 * Brings the complete folder, which replaces the stored record instead of being merged into it.
 */
export const myNotebookBackgroundUpdateSuccess = createAction(
  'MY_NOTEBOOK_BACKGROUND_UPDATE_SUCCESS',
  payload<{ data: NotebookFolder }>(),
);
export const myNotebookBackgroundUpdateFailure = createAction(
  'MY_NOTEBOOK_BACKGROUND_UPDATE_FAILURE',
  payload<Failed>(),
);

/**
 * Has no request or failure beside it, and carries the whole entry rather than just the note.
 */
export const myNotebookArticlesUpdateNoteSuccess = createAction(
  'MY_NOTEBOOK_ARTICLES_UPDATE_NOTE_SUCCESS',
  payload<{ data: { userNoteBookEntry: NotebookEntry } }>(),
);
