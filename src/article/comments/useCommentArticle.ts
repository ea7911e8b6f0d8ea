/*
 * Posts a new comment and decides where the member goes afterwards. The form calls `send`; on
 * success the draft is forgotten first, then `finish` leads on.
 */
import { useAppDispatch } from '@/core/store/hooks';
import type { ScreenProps } from '@/navigation/routes';
import { useNav } from '@/navigation/useNav';
import { useRequest } from '@/navigation/useRequest';
import { showDialog } from '@/platform/dialog';

import { articleReactionsLoad, postCommentArticle } from './commentArticleActions';
import { useCommentForm } from './useCommentForm';

/** A new comment on an article. */
export const useCommentArticle = (params: ScreenProps<'CommentArticle'>['route']['params']) => {
  const { articleId, isReloadListComment, isListNext, eventLabel } = params;
  const dispatch = useAppDispatch();
  const nav = useNav<'CommentArticle'>();
  const { isLoading, send } = useRequest();

  const finish = () => {
    // The list takes the place of this page, so going back from it does not lead to the form
    // again.
    if (isListNext) return nav.replace('CommentArticleList', { articleId, eventLabel });
    // Page 0 empties the list and loads it anew, so that the new comment appears in it.
    if (isReloadListComment) dispatch(articleReactionsLoad({ articleId, pageNumber: 0 }));
    nav.goBack();
  };
  const form = useCommentForm({
    place: `article ${articleId}`,
    isTrimmed: true,
    send: (communityFeedback, forget) => {
      const onSuccess = () => {
        forget();
        finish();
      };
      // Whoever has left the page meanwhile must know all the same that the comment was not posted.
      const onFail = ({ message }: Error) => showDialog(message);
      send(postCommentArticle, { articleId, communityFeedback }, onSuccess, onFail);
    },
  });
  return { form, isLoading };
};
