import type { NotebookEntry } from '@/article/records/articleTypes';
import { createAction, payload } from '@/core/store/action';

export const myNotebookArticlesUpdateNoteSuccess = createAction(
  'MY_NOTEBOOK_ARTICLES_UPDATE_NOTE_SUCCESS',
  payload<{ data: { userNoteBookEntry: NotebookEntry } }>(),
);
/** Brings the deleted folder's id and the articles that lay in it. */
export const myNotebookDeleteSuccess = createAction(
  'MY_NOTEBOOK_DELETE_SUCCESS',
  payload<{ data: number; articleId?: number[] }>(),
);
