import type { NotebookEntry } from '@/article/records/articleTypes';

/** A folder of the member's notebook, with what it holds. */
export interface NotebookFolder {
  userNoteBookFolders: {
    userNoteBookFolderId: number;
    /** Its name. */
    userFolder: string;
    noteBookForderImagePath?: string;
    /** The folder that also takes dictionary terms, topics and pages of the library. */
    parent: boolean;
  };
  articleCount: number;
  dictionaryCount: number;
  topicCount: number;
  libraryCount: number;
  noteCount: number;
  /** The item whose note the folder's card opens. */
  userNoteBookEntry?: NotebookEntry;
  id: number;
}

/** A picture for folders; the server knows it by its number. */
export interface NotebookBackground {
  uri: string;
  value: number;
}
