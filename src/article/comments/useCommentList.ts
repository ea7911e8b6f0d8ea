/*
 * Supplies the activity list of an article with its data and its actions. Pages are asked for by
 * dispatching and come back through the selector, while deleting goes through useRequest and has
 * its own busy flag. The menu leads either to the edit page or, after a question, to `remove`.
 */
import { useAppEvent } from '@/core/session/AppEventBus';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes';
import { useNav } from '@/navigation/useNav';
import { useRequest } from '@/navigation/useRequest';
import { showDialog } from '@/platform/dialog';
import { useMount } from '@/ui/hooks/useMount';
import { ActionSheet } from '@/ui/overlays/ActionSheet';
import { useColor } from '@/ui/theme/useColor';

import { articleDetailSelector } from '../records/articleSelectors';
import type { CommunityActivity } from '../records/articleTypes';
import { articleReactionsLoad, deleteCommentArticle } from './commentArticleActions';

/** What members did with an article, page by page, and what this one may do with the own comments. */
export const useCommentList = ({ articleId }: ScreenProps<'CommentArticleList'>['route']['params']) => {
  const color = useColor();
  const dispatch = useAppDispatch();
  const nav = useNav<'CommentArticleList'>();
  const { isLoading: isDeleting, send } = useRequest();
  const { reactions, canLoadMore, loading, error, pageNumber } = useAppSelector((state) =>
    articleDetailSelector(state, articleId),
  );

  const load = (page: number) => dispatch(articleReactionsLoad({ articleId, pageNumber: page }));
  useMount(() => load(0));
  // Starts again from page 0, which drops the keys loaded so far, so entries of the blocked member
  // do not linger from before.
  useAppEvent('EVENT_BLOCK_USER', () => load(0));

  const remove = ({ communityId }: CommunityActivity) =>
    send(deleteCommentArticle, { articleId, communityId }, ({ commentedCount, reactedCount, sharedCount }) => {
      // With the last comment gone and no reactions or shares, 0 + 0 + 0 is 0 and the empty list
      // closes. The focus is checked because the answer may come when another page lies on top,
      // and going back would close that one.
      if (commentedCount + reactedCount + sharedCount === 0 && nav.isFocused()) nav.goBack();
    });
  const askToRemove = (comment: CommunityActivity) =>
    showDialog(t('GLOBAL.CONFIRM'), t('COMMENT_ARTICLE.DELETE_COMMENT_ARTICLE'), [
      { text: t('GLOBAL.CANCEL'), style: 'cancel' },
      { text: t('GLOBAL.OK'), style: 'destructive', onPress: () => remove(comment) },
    ]);
  const edit = ({ communityId, communityFeedback }: CommunityActivity) =>
    nav.navigate('EditComment', { communityId, comment: communityFeedback });

  return {
    reactions,
    isLoading: loading,
    isDeleting,
    error: error?.message,
    // Asks for the last requested page again. If page 2 failed, page 2 is retried and the earlier
    // ones stay; keys that come twice are dropped by the reducer.
    refresh: () => load(pageNumber),
    loadMore: canLoadMore ? () => load(pageNumber + 1) : undefined,
    openMenu: (comment: CommunityActivity) =>
      ActionSheet.show({
        data: [
          {
            text: t('COMMENT_ARTICLE.DELETE_COMMENT'),
            style: { color: color.alertDanger },
            // Deleting waits for a second consent in the dialog, while editing opens at once.
            onPress: () => askToRemove(comment),
          },
          { text: t('COMMENT_ARTICLE.EDIT_COMMENT'), onPress: () => edit(comment) },
        ],
      }),
  };
};
