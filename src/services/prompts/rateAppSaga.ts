import { postCommentArticleSuccess, updateCommentArticleSuccess } from '@/article/comments/commentArticleActions';
import { reactionSuccess } from '@/article/reactions/reactionActions';
import { every, watcher } from '@/core/store/watcher';

/** What a member has just contributed: a good moment to ask for a rating. */
const contributions = [reactionSuccess, postCommentArticleSuccess, updateCommentArticleSuccess];

function* offerRating() {
  yield import('./rateApp').then(({ showRatingApp }) => void showRatingApp());
}

export const rateAppSaga = watcher(...contributions.map((contribution) => every(contribution, offerRating)));
