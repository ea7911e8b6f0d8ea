/*
 * Calls the folder endpoints and, where the saga needs another shape than the server's, converts
 * the answer. The converting calls pass `err` on as it is and touch `data` only when there is
 * none.
 */
import { apiVersion } from '@/core/config/apiVersion';
import { ApiClient } from '@/core/http/apiClient';
import { type ApiResult, handleApiResolve, handleFunction } from '@/core/http/apiResult';

import type { BackgroundChoice, FolderName, NewFolder } from './myNotebookActions';
import type { NotebookBackground, NotebookFolder } from './myNotebookTypes';

const path = '/v2/usernotebookfolders';

export const myNotebookApi = {
  apiGetMyNotebook: () =>
    handleApiResolve<NotebookFolder[]>(ApiClient.get(path, { versionAPI: apiVersion.apiGetMyNotebook })),
  apiMyNotebookNewFolder: async ({
    userFolder,
    userNoteBookFolderId,
  }: NewFolder): Promise<ApiResult<NotebookFolder[]>> => {
    const { data, err } = await handleApiResolve<NotebookFolder>(
      ApiClient.post(path, { userFolder, userNoteBookFolderId }),
    );
    // The single folder is wrapped in a list so that creating can use the same storing step as
    // loading.
    return err ? { err } : { data: [data] };
  },
  apiUpdateMyNotebook: (name: FolderName) => handleApiResolve<FolderName>(ApiClient.put(path, name)),
  apiDeleteMyNotebook: async ({
    folderId,
  }: {
    folderId: number;
  }): Promise<ApiResult<{ data: number; articleId: number[] }>> => {
    // The answer may list the articles that lay in the folder, or be something else.
    const { data, err } = await handleFunction<number[] | undefined>(ApiClient.delete(`${path}/${Number(folderId)}`));
    // The folder's id is taken from the request. Deleting 12 with the answer `[8]` gives `{ data:
    // 12, articleId: [8] }`; an answer that is no list gives an empty `articleId`.
    return err ? { err } : { data: { data: folderId, articleId: Array.isArray(data) ? data : [] } };
  },
  apiGetBackgroundMyNotebook: async (): Promise<ApiResult<NotebookBackground[]>> => {
    type Background = Pick<NotebookFolder, 'userNoteBookFolders'> & { value: number };
    const { data, err } = await handleApiResolve<Background[]>(ApiClient.get(`${path}/image-background`));
    if (err) return { err };
    // Lifts the picture's path out of the nested folder record. An entry without a path stays in
    // the list with an empty `uri`.
    return {
      data: data.map(({ userNoteBookFolders, value }) => ({
        uri: userNoteBookFolders.noteBookForderImagePath ?? '',
        value,
      })),
    };
  },
  apiChangeBackgroundMyNotebook: (choice: BackgroundChoice) =>
    handleApiResolve<NotebookFolder>(ApiClient.put(`${path}/image-background`, choice)),
};
