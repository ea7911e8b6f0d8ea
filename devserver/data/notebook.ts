/** Whose folder it is, its name, and which of the pictures it shows. */
export interface Folder {
  userId: number;
  userNoteBookFolderId: number;
  userFolder: string;
  parent: boolean;
  background: number;
}

/** Every member has the first one; June has made others. */
export const folders: Folder[] = [
  { userId: 1, userNoteBookFolderId: 1, userFolder: 'Saved', parent: true, background: 1 },
  { userId: 1, userNoteBookFolderId: 2, userFolder: 'For my next appointment', parent: false, background: 2 },
  { userId: 1, userNoteBookFolderId: 3, userFolder: 'Recipes', parent: false, background: 3 },
];

export const backgrounds = ['waves', 'leaves', 'mountains', 'bubbles'].map(
  (name) => `/media/folders/folder-${name}.jpg`,
);

export interface Saved {
  userId: number;
  articleId: number;
  userNoteBookId: number;
  userNoteBookFolderId: number;
  articleNote: string;
}

/** Which article lies in which folder; June has saved the third. */
export const saved: Saved[] = [
  { userId: 1, articleId: 3, userNoteBookId: 1, userNoteBookFolderId: 1, articleNote: '' },
];
