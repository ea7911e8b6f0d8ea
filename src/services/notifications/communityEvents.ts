/*
 * Maps the kinds of post notifications to their analytics events. describeNotification also uses
 * the lookup to decide whether a name goes before the text, so a new kind changes the wording of
 * its row too.
 */
import { eventsAction } from '@/services/tracking/eventsAction';

const { Notification } = eventsAction;

/** The kinds of notifications about posts, and what the analytics call a tap on each. */
const communityEvents: Record<string, string> = {
  mentioned_on_post: Notification.open_push_mention_in_post,
  mentioned_on_comment: Notification.open_push_mention_in_post,
  mentioned_on_reply_comment: Notification.open_push_mention_in_post,
  comment_post: Notification.open_push_comment_post,
  reply_on_comment: Notification.open_push_reply_to_comment,
  support_on_post: Notification.open_push_support_post,
  support_on_comment: Notification.open_push_support_comment,
  like_on_post: Notification.open_push_like_post,
  like_on_comment: Notification.open_push_like_comment,
};

/**
 * Inherited names such as constructor give undefined, like unknown kinds.
 */
export const communityEventOf = (pageType = '') =>
  Object.hasOwn(communityEvents, pageType) ? communityEvents[pageType] : undefined;
