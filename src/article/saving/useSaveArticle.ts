/*
 * Holds the state behind the save form: the member's folders, the chosen one, and a note kept as a
 * draft for each article. Submitting looks up the folder, sends the trimmed note and, after
 * success, drops the draft and goes back. A failed save does neither, so the note is still there
 * for the next try.
 */
import { useDraft } from '@/core/session/drafts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { createErrorSelector } from '@/core/store/requestState';
import { t } from '@/core/texts/translate';
import { myNotebookLoad } from '@/library/notebook/myNotebookActions';
import { myNotebookDataSelector } from '@/library/notebook/myNotebookSelectors';
import type { ScreenProps } from '@/navigation/routes';
import { useNav } from '@/navigation/useNav';
import { useRequest } from '@/navigation/useRequest';
import { useForm } from '@/ui/hooks/useForm';
import { useMount } from '@/ui/hooks/useMount';

import { articleSave } from '../records/articleActions';

const foldersErrorSelector = createErrorSelector(['MY_NOTEBOOK_LOAD']);

/** Puts an article into one of the member's folders, with a note. */
export const useSaveArticle = ({ articleId }: ScreenProps<'SaveArticle'>['route']['params']) => {
  const dispatch = useAppDispatch();
  const { goBack } = useNav<'SaveArticle'>();
  const { isLoading, send } = useRequest();
  const folders = useAppSelector(myNotebookDataSelector).map(({ userNoteBookFolders }) => userNoteBookFolders);
  const loadFolders = () => dispatch(myNotebookLoad());
  // Folders already in the store are used as they are; an empty list is loaded on mount.
  useMount(() => !folders.length && loadFolders());

  // The article's id is part of the key, so notes to different articles do not mix.
  const { draft = '', keep, forget } = useDraft(`note ${articleId}`);
  const form = useForm({
    initial: { folder: '', note: draft },
    validate: ({ folder }) => ({
      folder: !folder && t('VALIDATION.REQUIRED', { field: t('MODAL_SAVE_ARTICLE.FOLDER') }),
    }),
    onSubmit: ({ folder, note }) => {
      // The form holds the id as text, hence the conversion. If the folder is no longer in the
      // list, nothing is sent.
      const chosen = folders.find(({ userNoteBookFolderId }) => String(userNoteBookFolderId) === folder);
      if (!chosen) return;
      const { userNoteBookFolderId, parent: isParent } = chosen;
      send(articleSave, { articleId, articleNote: note.trim(), userNoteBookFolderId, isParent }, () => {
        forget();
        goBack();
      });
    },
  });
  return {
    form,
    note: keep(form.field('note')),
    isLoading,
    folders: folders.map(({ userNoteBookFolderId, userFolder }) => ({
      label: userFolder,
      value: String(userNoteBookFolderId),
    })),
    isLoadingFolders: useAppSelector((state) => state.myNotebook.isLoadingNotebook),
    foldersError: useAppSelector(foldersErrorSelector),
    loadFolders,
  };
};
