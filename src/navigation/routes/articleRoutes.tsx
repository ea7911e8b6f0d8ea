/*
 * Joins each article page to the parameters it is opened with, the code that draws it, its name in
 * the analytics and its header. `ArticleParams` is the contract for callers, and `articleRoutes`
 * must answer it name by name, or the compiler objects. The screens are handed over as import
 * functions, so their code is asked for apart from this table. Titles written as plain `t(...)`
 * calls are read once, when the module loads, while the article's own header is worked out from
 * the parameters of the open route.
 */
import { ShareArticleButton } from '@/article/reader/ShareArticleButton';
import type { ArticleEntry } from '@/article/records/articleTypes';
import { t } from '@/core/texts/translate';

import { closedHeader, getNavOptModal } from '../headerOptions';
import { screen } from '../screen';
import type { Entries } from './entries';

/** An article's label in the analytics, and whether its open list of comments must load again. */
interface Activity {
  eventLabel?: string;
  isReloadListComment?: boolean;
}
/**
 * Both ways of sharing take the whole article and its address, not an id, so a caller must already
 * hold the loaded article.
 */
interface Sharing extends Activity {
  article: ArticleEntry;
  url: string;
}

/**
 * Has to stay a type alias: an interface has no implicit index signature and would not satisfy the
 * `ParamListBase` that `Entries` asks for.
 */
export type ArticleParams = {
  Article: { articleId: number; slug: string; title?: string };
  SaveArticle: { articleId: number; eventLabel?: string; page?: string };
  Reaction: { articleId: number } & Activity;
  /** After a first comment the reader goes on to the list of comments. */
  CommentArticle: { articleId: number; page?: string; isListNext?: boolean } & Activity;
  CommentArticleList: { articleId: number; eventLabel?: string };
  /**
   * Brings the present text of the comment along with `communityId`; no article is named.
   */
  EditComment: { communityId: number; comment: string };
  ShareArticle: Sharing & { page?: string };
  ShareArticleWithLink: Sharing;
};

export const articleRoutes: Entries<ArticleParams> = {
  Article: {
    screen: screen(() => import('@/article/reader/ArticleScreen')),
    // The slug steps in only when the title is null or undefined: { slug: 'dry-eyes' } is tracked
    // as 'dry-eyes'.
    trackedName: ({ title, slug }) => title ?? slug,
    // Articles 7 and 12 become 'Article-7' and 'Article-12', so a reader can go from one to the
    // other and back.
    getId: ({ params }) => `Article-${params.articleId}`,
    // The empty `headerTitle` keeps the bar blank, while `title` still names the screen to the
    // navigator.
    options: ({ route }) => ({
      title: route.params.title,
      headerTitle: '',
      headerRight: () => <ShareArticleButton articleId={route.params.articleId} />,
    }),
  },
  SaveArticle: {
    screen: screen(() => import('@/article/saving/SaveArticleScreen')),
    trackedName: 'Article save',
    options: getNavOptModal(t('MODAL_SAVE_ARTICLE.TITLE')),
  },
  Reaction: {
    screen: screen(() => import('@/article/reactions/ReactionScreen')),
    trackedName: 'Article react',
    options: { title: t('REACTION.TITLE') },
  },
  CommentArticle: {
    screen: screen(() => import('@/article/comments/CommentArticleScreen')),
    trackedName: 'Article comment',
    options: { title: t('COMMENT_ARTICLE.TITLE') },
  },
  CommentArticleList: {
    screen: screen(() => import('@/article/comments/CommentArticleListScreen')),
    trackedName: '',
    getId: ({ params }) => `CommentArticleList-${params.articleId}`,
    options: { title: '' },
  },
  EditComment: {
    screen: screen(() => import('@/article/comments/EditCommentScreen')),
    options: { title: t('COMMENT_ARTICLE.EDIT_TITLE') },
  },
  ShareArticle: {
    screen: screen(() => import('@/article/sharing/ShareArticleScreen')),
    trackedName: 'Article share',
    options: { title: t('SHARE_ARTICLE.TITLE') },
  },
  ShareArticleWithLink: {
    screen: screen(() => import('@/article/sharing/ShareArticleWithLinkScreen')),
    trackedName: 'Article share',
    options: { ...closedHeader, title: t('SHARE_ARTICLE.TITLE'), animation: 'slide_from_bottom' },
  },
};
