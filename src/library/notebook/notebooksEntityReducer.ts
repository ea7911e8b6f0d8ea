/*
 * Applies successful renames and background changes to the stored folder records, found by folder
 * id.
 */
import { changeRecord, createMapReducer } from '@/core/entities/mapReducer';

import { myNotebookBackgroundUpdateSuccess, myNotebookUpdateSuccess } from './myNotebookActions';

/** Keeps the folders true to what the member changes in them. */
export const notebooksEntityReducer = createMapReducer<'notebooks'>((on) => {
  // Only the nested part is merged: renaming `Travel` to `By train` leaves its picture in place
  // unless the answer brings another.
  on(myNotebookUpdateSuccess, (folders, { payload: { data } }) =>
    changeRecord(folders, data.userNoteBookFolderId, ({ userNoteBookFolders }) => ({
      userNoteBookFolders: { ...userNoteBookFolders, ...data },
    })),
  );
  on(myNotebookBackgroundUpdateSuccess, (folders, { payload: { data } }) =>
    changeRecord(folders, data.userNoteBookFolders.userNoteBookFolderId, () => data),
  );
});
