import { createSelector } from 'reselect';

import type { RootState } from '@/core/start/rootReducer';

import { noComments } from '../comments/articleReducer';

/** An article with its comments. */
export const articleDetailSelector = createSelector(
  [
    (state: RootState, articleId: number) => state.entities.articles[articleId],
    (state: RootState, articleId: number) => state.article[articleId] ?? noComments,
    (state: RootState) => state.entities.reactions,
  ],
  (article, comments, reactions) => ({
    ...comments,
    article,
    reactions: comments.reactions.flatMap((key) => reactions[key] ?? []),
  }),
);
