import { createSliceReducer } from '@/core/store/reducer';

import type { ArticleActivityCounts } from '../records/articleTypes';
import * as actions from './commentArticleActions';

interface CommentArticleState {
  /** What the last comment brought; absent until it is there. */
  commentArticle?: ArticleActivityCounts;
  error?: string;
  isLoading: boolean;
}

const initial: CommentArticleState = { isLoading: false };

/** How writing or deleting a comment went last. */
export const commentArticle = createSliceReducer(initial, (on) => {
  on([actions.postCommentArticle, actions.deleteCommentArticle], () => ({
    commentArticle: undefined,
    error: undefined,
    isLoading: true,
  }));
  on(actions.postCommentArticleSuccess, (_, { data }) => ({ isLoading: false, commentArticle: data, error: '' }));
  on(actions.deleteCommentArticleSuccess, () => ({ isLoading: false, error: '' }));
  on([actions.postCommentArticleFail, actions.deleteCommentArticleFail], (_, { message }) => ({
    isLoading: false,
    error: message,
  }));
  on(actions.emptyErrorCommentArticle, () => ({ error: '' }));
});
