import { createSliceReducer } from '@/core/store/reducer';

import * as actions from './commentArticleActions';

/** The comments of one open article. */
interface CommentList {
  /** Keys of `entities.reactions`, in the order shown. */
  reactions: string[];
  canLoadMore: boolean;
  /** The last page that was asked for. */
  pageNumber: number;
  loading: boolean;
  error?: Error;
}

/** Readers lie on top of each other: each finds its comments under its article. */
type ArticleState = Record<number, CommentList | undefined>;

export const noComments: CommentList = { reactions: [], canLoadMore: false, pageNumber: 0, loading: false };
const initial: ArticleState = {};

export const article = createSliceReducer(initial, (on) => {
  const change = (state: ArticleState, articleId: number, fields: Partial<CommentList>): ArticleState => ({
    [articleId]: { ...noComments, ...state[articleId], ...fields },
  });

  on(actions.articleReactionsLoad, (state, { payload: { articleId, pageNumber } }) => {
    const start = pageNumber === 0 ? { reactions: [], canLoadMore: true } : {};
    return change(state, articleId, { ...start, pageNumber, loading: true, error: undefined });
  });
  on(actions.articleReactionsLoadSuccess, (state, { payload: { articleId, data, canLoadMore } }) => {
    // A comment written meanwhile moves the pages: the last of one is the first of the next.
    const reactions = [...new Set([...(state[articleId]?.reactions ?? []), ...data])];
    return change(state, articleId, { reactions, canLoadMore, loading: false });
  });
  on(actions.articleReactionsLoadFailure, (state, { payload: { articleId, error } }) =>
    change(state, articleId, { loading: false, error }),
  );
  on(actions.articleReactionsReset, (_, { payload }): ArticleState => ({ [payload.articleId]: undefined }));
  on(actions.deleteCommentArticleSuccess, (state, { data: { articleId, communityId } }) =>
    change(state, articleId, {
      reactions: state[articleId]?.reactions.filter((key) => key !== String(communityId)) ?? [],
    }),
  );
});
