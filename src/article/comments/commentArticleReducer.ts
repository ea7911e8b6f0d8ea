import { createSliceReducer } from '@/core/store/reducer';

import * as actions from './commentArticleActions';

/** The words by the id of what they belong to. */
type Drafts = Record<number, string | undefined>;

interface CommentArticleState {
  /** By article. */
  newComments: Drafts;
  /** By comment. */
  edits: Drafts;
}

const initial: CommentArticleState = { newComments: {}, edits: {} };

/** What the member has written and the server does not have yet, however the page was left. */
export const commentArticle = createSliceReducer(initial, (on) => {
  on(actions.draftCommentArticle, ({ newComments }, { payload: { articleId, communityFeedback } }) => ({
    newComments: { ...newComments, [articleId]: communityFeedback },
  }));
  on(actions.postCommentArticleSuccess, ({ newComments }, { data }) => ({
    newComments: { ...newComments, [data.articleId]: undefined },
  }));
  on(actions.draftCommentEdit, ({ edits }, { payload: { communityId, communityFeedback } }) => ({
    edits: { ...edits, [communityId]: communityFeedback },
  }));
  on(actions.updateCommentArticleSuccess, ({ edits }, { data }) => ({
    edits: { ...edits, [data.communityId]: undefined },
  }));
});
