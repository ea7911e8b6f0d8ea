/*
 * Declares the actions by which comments are loaded, posted, changed and deleted. Screens send the
 * requests, the saga answers them, and the reducers listen mostly to the answers. Requests carry
 * their fields in `payload`, while the answers to post, delete and update carry the result in
 * `data`.
 */
import { actionTypes } from '@/core/actions/actionTypes';
import { createAction, data, payload } from '@/core/store/action';
import type { Callbacks } from '@/core/store/request';

import type { ArticleActivityCounts, CommunityActivity } from '../records/articleTypes';

export interface CommentPageRequest {
  articleId: number;
  /**
   * Counted from 0, and page 0 is special: the reducer empties the list before loading it. Later
   * pages are added to what is there.
   */
  pageNumber: number;
}
export const articleReactionsLoad = createAction('ARTICLE_REACTIONS_LOAD_REQUEST', payload<CommentPageRequest>());
/**
 * `data` holds only the keys of the records; the records themselves go to the entities.
 */
export const articleReactionsLoadSuccess = createAction(
  'ARTICLE_REACTIONS_LOAD_SUCCESS',
  payload<{ articleId: number; data: string[]; canLoadMore: boolean }>(),
);
export const articleReactionsLoadFailure = createAction(
  'ARTICLE_REACTIONS_LOAD_FAILURE',
  payload<{ articleId: number; error: Error }>(),
);
/** Forgets the comments of an article whose reader has closed. */
export const articleReactionsReset = createAction('ARTICLE_REACTIONS_RESET', payload<{ articleId: number }>());

export interface CommentRequest {
  articleId: number;
  communityFeedback: string;
}
export const postCommentArticle = createAction(
  actionTypes.COMMENT_ARTICLE,
  payload<CommentRequest & Callbacks<ArticleActivityCounts>>(),
);
export const postCommentArticleSuccess = createAction(
  actionTypes.COMMENT_ARTICLE_SUCCESS,
  data<ArticleActivityCounts>(),
);

export interface CommentId {
  articleId: number;
  communityId: number;
}
export const deleteCommentArticle = createAction(
  actionTypes.DELETE_COMMENT_ARTICLE,
  payload<CommentId & Callbacks<ArticleActivityCounts>>(),
);
/**
 * The counts alone do not tell which comment is gone, so both ids come along: the reducer needs
 * them to take the key out of the right list.
 */
export const deleteCommentArticleSuccess = createAction(
  actionTypes.DELETE_COMMENT_ARTICLE_SUCCESS,
  data<ArticleActivityCounts & CommentId>(),
);

export interface CommentEdit {
  communityId: number;
  communityFeedback: string;
}
/**
 * Needs no articleId, as the comment is found by its own id wherever it is listed.
 */
export const updateCommentArticle = createAction(
  actionTypes.UPDATE_COMMENT_ARTICLE,
  payload<CommentEdit & Callbacks<CommunityActivity>>(),
);
export const updateCommentArticleSuccess = createAction(
  actionTypes.UPDATE_COMMENT_ARTICLE_SUCCESS,
  data<CommunityActivity>(),
);
