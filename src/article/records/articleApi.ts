/*
 * Turns article requests into HTTP calls and their replies into results that hold data or an
 * error. Reading an article first reduces the slug to one path segment, and a slug that leaves
 * nothing ends in a failure without a request. Saving and removing go through the same reply
 * handling, while sharing by link has its own handler.
 */
import { apiVersion } from '@/core/config/apiVersion';
import { ApiClient } from '@/core/http/apiClient';
import { type ApiResult, Failure, handleApiResolve, handleFunction } from '@/core/http/apiResult';
import { checkAndRenderMessageError } from '@/core/http/errorTexts';
import { t } from '@/core/texts/translate';

import type { ItemIds, SavedItem, SaveRequest, ShareByLinkRequest, UnSaveRequest } from './articleActions';
import type { ArticleEntry } from './articleTypes';

/**
 * `decodeURIComponent` throws on a stray percent sign: `100%` is kept as it is and later escaped
 * to `100%25`.
 */
const decoded = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** Slugs also come from links and push messages: whatever they hold, they name one article and no other path. */
const slugSegment = (slug: string) => encodeURIComponent(decoded(slug)).replace(/^\.+$/, '');

/** The server names one item at a time; of several ids the first counts. */
const firstId = ({ topicId, articleId, libraryId, dictionaryId }: ItemIds) => {
  // The order written here decides which id wins, and unset or zero ids drop out: article 8 with
  // library 3 gives `{ articleId: 8 }`.
  const ids = Object.entries({ topicId, articleId, libraryId, dictionaryId });
  return Object.fromEntries(ids.filter(([, id]) => id).slice(0, 1));
};

export const articleApi = {
  apiArticle: async (slug: string): Promise<ApiResult<ArticleEntry>> => {
    const segment = slugSegment(slug);
    if (!segment) return { err: new Failure(t('ERROR.BAD_REQUEST')) };
    const params = { versionAPI: apiVersion.apiArticle };
    return handleApiResolve(ApiClient.get(`/v2/articles/reading-pane/${segment}`, params));
  },
  apiSaveArticle: ({ articleId, articleNote, userNoteBookFolderId }: SaveRequest) =>
    handleApiResolve<SavedItem>(
      ApiClient.post('/v2/usernotebookfolders/articles', { articleId, articleNote, userNoteBookFolderId }),
    ),
  // The parent folder removes by type, with the folder and one id as further arguments; another
  // folder names the article in the path.
  apiUnSaveArticle: ({ userNoteBookFolderId, type, isParent, ...ids }: UnSaveRequest) =>
    handleApiResolve<SavedItem & ItemIds>(
      isParent
        ? ApiClient.delete(`/v2/usernotebookfolders/saved/${type}`, {}, { userNoteBookFolderId, ...firstId(ids) })
        : ApiClient.delete(`/v2/usernotebookfolders/article/${Number(userNoteBookFolderId)}/${Number(ids.articleId)}`),
    ),
  apiSharingArticleWithLinkToEmail: ({ data: { email, slug } }: ShareByLinkRequest) =>
    handleFunction<unknown>(ApiClient.post('/v2/articles/share-by-link', { email, slug }), checkAndRenderMessageError),
};
