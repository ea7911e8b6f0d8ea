/*
 * Prepares sample notifications, one for each kind, and a longer list made from them. Senders and
 * articles are looked up once, while the module loads, so later changes to a member's name do not
 * reach these messages. The helpers must therefore stand above messages, and messages above
 * earlier.
 */
import type { NotificationData } from '@/services/notifications/notificationsTypes';

import { articles } from './articles';
import { type Member, members } from './members';

/** A message before anybody gets it. */
export interface Message {
  title: string;
  /**
   * In the community kinds it starts with a space, because it continues the title: a name, then "
   * likes your post".
   */
  body: string;
  data: NotificationData;
}

/**
 * Takes a position in members, not a userId, and a position beyond the end fails while loading.
 * The id becomes a string, like the other ids in the data.
 */
const by = (index: number): NotificationData => {
  const { userId, displayName, userPhotoUrl } = members[index] as Member;
  return { userId: String(userId), displayName, userPhotoUrl };
};
const [theo, mara, elias, priya] = [by(1), by(2), by(3), by(4)];

/** As the community names it: what happened follows the name directly. */
const activity = (pageType: string, who: NotificationData, body: string): Message => ({
  title: who.displayName ?? '',
  body,
  data: { pageType, postId: '3', ...who },
});

/**
 * Also handed straight to map for articles 2 to 10, which passes the index as a second argument;
 * an optional second parameter here would receive it. Article 1 is left out there because the kind
 * "article" already brings it.
 */
const articleMessage = (articleId: number): Message => {
  // An unknown article does not throw: the message then has an empty title and slug, and no
  // picture.
  const entry = articles.find(({ article }) => article.articleId === articleId);
  const { slug = '', title = '' } = entry?.article ?? {};
  // Unlike the other kinds, this one carries no pageType; articleId and slug tell what it is
  // about.
  const data = { articleId: String(articleId), slug, imageUrl: entry?.newsfeedThumbUrl };
  return { title: 'New article for you', body: title, data };
};

/** An example of every kind: `npm run push -- chat_message`. */
export const messages: Record<string, Message> = {
  chat_message: {
    title: 'Theo Larkin',
    body: 'Are you coming to the walk on Thursday?',
    data: { pageType: 'chat_message', roomId: '1', ...theo },
  },
  mentioned_on_post: activity('mentioned_on_post', mara, ' mentioned you in a post'),
  mentioned_on_comment: activity('mentioned_on_comment', elias, ' mentioned you in a comment'),
  mentioned_on_reply_comment: activity('mentioned_on_reply_comment', priya, ' mentioned you in a reply'),
  comment_post: activity('comment_post', theo, ' commented on your post'),
  reply_on_comment: activity('reply_on_comment', mara, ' replied to your comment'),
  support_on_post: activity('support_on_post', elias, ' supports your post'),
  support_on_comment: activity('support_on_comment', priya, ' supports your comment'),
  like_on_post: activity('like_on_post', theo, ' likes your post'),
  like_on_comment: activity('like_on_comment', mara, ' likes your comment'),
  article: articleMessage(1),
  custom_push_notification: {
    title: 'A word from the Velmora team',
    body: 'Your topics decide what you read here. Have a look at them today.',
    data: { pageType: 'custom_push_notification', routeName: 'MyTopic', isShowImage: 'false' },
  },
  resource_clinical_trails: {
    title: 'Clinical trials',
    body: 'A new study is looking for members.',
    data: { pageType: 'resource_clinical_trails', screenName: 'ClinicalTrial' },
  },
};

/** What the demo member finds in the list, newest first. */
export const earlier = [
  ...['chat_message', 'comment_post', 'article', 'mentioned_on_post', 'like_on_post', 'custom_push_notification'],
  ...['reply_on_comment', 'support_on_post', 'mentioned_on_comment', 'like_on_comment', 'support_on_comment'],
  ...['mentioned_on_reply_comment', 'resource_clinical_trails'],
]
  .map((kind) => messages[kind] as Message)
  .concat([2, 3, 4, 5, 6, 7, 8, 9, 10].map(articleMessage));
