/*
 * Answers one route with fixed numbers: member 1 has three new posts and one unread message,
 * others none.
 */
import type { Endpoints } from './endpoints';

export const community: Endpoints = {
  'GET /v2/resources/community/new-post/count': ({ member }) => {
    const countNewPost = member.userId === 1 ? 3 : 0;
    const countUnreadMessage = member.userId === 1 ? 1 : 0;
    return { countNewPost, countUnreadMessage, isShow: countNewPost > 0, message: `${countNewPost} new posts` };
  },
};
