import { createAction, payload } from '@/core/store/action';
import type { Callbacks } from '@/core/store/request';

import type { ArticleEntry, NotebookEntryType } from './articleTypes';

export interface ArticleRequest {
  slug: string;
  /** Marks the article as read at once. */
  articleId?: number;
  /** Called with the article's key in `entities.articles`. */
  cb?: (key: string, entry: ArticleEntry) => void;
  onFail?: (message: string) => void;
}
export const articleLoad = createAction('ARTICLE_LOAD_REQUEST', payload<ArticleRequest>());
export const articleLoadSuccess = createAction('ARTICLE_LOAD_SUCCESS', payload<{ data: string }>());
export const articleLoadFailure = createAction('ARTICLE_LOAD_FAILURE', payload<{ error: Error }>());

export interface SaveRequest {
  articleId: number;
  articleNote: string;
  userNoteBookFolderId: number;
  /** The folder is the one that holds the others. */
  isParent?: boolean;
}
/** What the server tells of an item that was put into a notebook folder or taken out. */
export interface SavedItem {
  userNoteBookId: number;
  userNoteBookFolderId: number;
  userId: number;
  articleId?: number;
  articleNote: string;
  /** The names of the item's topics, joined by commas. */
  topic: string;
}
export const articleSave = createAction('ARTICLE_SAVE_REQUEST', payload<SaveRequest & Callbacks<SavedItem>>());
export const articleSaveSuccess = createAction('ARTICLE_SAVE_SUCCESS', payload<SavedItem & { isParent?: boolean }>());
export const articleSaveFailure = createAction('ARTICLE_SAVE_FAILURE', payload<{ error: Error }>());

export interface ItemIds {
  topicId?: number;
  articleId?: number;
  libraryId?: number;
  dictionaryId?: number;
}
export interface UnSaveRequest extends ItemIds {
  userNoteBookFolderId: number;
  type: NotebookEntryType;
  isParent?: boolean;
  topic: string;
  /** What stays in the folder, when it is a single item: the folder shows it from now on. */
  itemRemain: Partial<ArticleEntry>;
}
export const articleUnSave = createAction('ARTICLE_UN_SAVE_REQUEST', payload<UnSaveRequest>());
export const articleUnSaveSuccess = createAction(
  'ARTICLE_UN_SAVE_SUCCESS',
  payload<SavedItem & ItemIds & Pick<UnSaveRequest, 'itemRemain'>>(),
);
export const articleUnSaveFailure = createAction('ARTICLE_UN_SAVE_FAILURE', payload<{ error: Error }>());

export interface ShareByLinkRequest {
  data: { email: string; slug: string };
}
export const shareArticleWithLinkToEmail = createAction(
  'ARTICLE_SHARE_WITH_LINK_REQUEST',
  payload<ShareByLinkRequest & Callbacks>(),
);
