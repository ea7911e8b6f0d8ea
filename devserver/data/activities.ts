/*
 * Builds the list of activities when the module loads and makes the records that are added later.
 * The comments are derived from each article's commentedCount, then one reaction and one share
 * follow. The list lives in memory and is changed in place by its users.
 */
import type { CommunityActivity } from '@/article/records/articleTypes';

import { articles } from './articles';
import { members } from './members';

/** What one member did: the records of the comment lists, without what the member and the article add to them. */
export type Activity = Pick<
  CommunityActivity,
  'communityId' | 'communityType' | 'communityFeedback' | 'userId' | 'articleId' | 'createDate' | 'updateDate'
>;

/**
 * Picked by article and position, so neighbouring articles start at different texts: article 1 at
 * index 3, article 2 at 6, and article 4 at 1, as 12 wraps round the eleven texts.
 */
const comments = [
  'Thank you for this. I read it out to my husband, and we both learned something.',
  'I have done it this way for two years. On bad days I do half of it, and that counts too.',
  'Does anybody know whether this is all right after an operation? I will ask on Thursday.',
  'This is the first text on the subject that did not frighten me.',
  'My daughter printed it in large letters. It hangs in the kitchen now.',
  'Not everything works for everybody. What helped me was to start very small.',
  'Saved for my next appointment!',
  'I wish I had known that ten years ago.',
  'Could you write more about travelling? That is the hard part for me.',
  'It took me three weeks to get used to it. Please do not give up after the first one.',
  'Kind words on a grey morning. Thank you.',
];

/**
 * In milliseconds. With three comments, they date from 2.1, 1.4 and 0.7 days ago.
 */
const day = 24 * 60 * 60 * 1000;
/**
 * Has to stand above activities, which already calls newActivity while the module loads.
 */
let lastId = 0;

export const newActivity = (
  activity: Omit<Activity, 'communityId' | 'createDate' | 'updateDate'>,
  time = Date.now(),
): Activity => {
  // Both dates start equal; an edit moves updateDate alone.
  const date = new Date(time).toISOString();
  return { ...activity, communityId: ++lastId, createDate: date, updateDate: date };
};

/** Older ones first. June has written nothing yet; she has found the first article useful. */
export const activities: Activity[] = articles.flatMap(({ article: { articleId }, commentedCount }) =>
  Array.from({ length: commentedCount }, (_, index) =>
    newActivity(
      {
        articleId,
        userId: 2 + ((articleId + index) % (members.length - 1)),
        communityType: 'commented',
        communityFeedback: comments[(articleId * 3 + index) % comments.length] ?? '',
      },
      Date.now() - (commentedCount - index) * 0.7 * day,
    ),
  ),
);
// Pushed last and dated now, which keeps the list in order of time.
activities.push(
  newActivity({ articleId: 1, userId: 1, communityType: 'reacted', communityFeedback: 'Informative' }),
  newActivity({ articleId: 1, userId: 4, communityType: 'shared', communityFeedback: '' }),
);
