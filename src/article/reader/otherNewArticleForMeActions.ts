import { createAction, payload } from '@/core/store/action';

/** An article as the list under another one shows it. */
export interface RelatedArticle {
  articleId: number;
  slug: string;
  title: string;
  newsfeedSquareUrl: string;
}

/** Asks for new articles other than the open one. */
export const getOtherNewArticleForMe = createAction('GET_OTHER_NEW_ARTICLE_FOR_ME', payload<{ articleId: number }>());
export const getOtherNewArticleForMeSuccess = createAction(
  'GET_OTHER_NEW_ARTICLE_FOR_ME_SUCCESS',
  payload<RelatedArticle[]>(),
);
export const getOtherNewArticleForMeFailure = createAction(
  'GET_OTHER_NEW_ARTICLE_FOR_ME_FAILURE',
  payload<{ error: Error }>(),
);
