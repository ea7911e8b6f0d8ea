import { t } from '@/core/texts/translate';

import { ComingPage } from '../ComingPage';
import type { Entries } from './entries';

export type ArticleParams = {
  Article: { articleId: number; slug: string; title: string };
  SaveArticle: { articleId: number };
  Reaction: { articleId: number };
  CommentArticle: { articleId: number };
  CommentArticleList: { articleId: number };
  EditComment: { communityId: number; comment: string };
  ShareArticle: { articleId: number };
  ShareArticleWithLink: { articleId: number };
};

export const articleRoutes: Entries<ArticleParams> = {
  Article: {
    screen: ComingPage,
    getId: ({ params }) => `Article-${params.articleId}`,
    options: ({ route }) => ({ title: route.params.title }),
  },
  SaveArticle: { screen: ComingPage, options: { title: t('MODAL_SAVE_ARTICLE.TITLE') } },
  Reaction: { screen: ComingPage, options: { title: t('REACTION.TITLE') } },
  CommentArticle: { screen: ComingPage, options: { title: t('COMMENT_ARTICLE.TITLE') } },
  CommentArticleList: { screen: ComingPage, options: { title: t('COMMENT_ARTICLE.TITLE') } },
  EditComment: { screen: ComingPage, options: { title: t('COMMENT_ARTICLE.EDIT_TITLE') } },
  ShareArticle: { screen: ComingPage, options: { title: t('MODAL_SHARE.TITLE') } },
  ShareArticleWithLink: { screen: ComingPage, options: { title: t('MODAL_SHARE.TITLE') } },
};
