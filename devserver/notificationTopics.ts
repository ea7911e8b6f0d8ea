/*
 * Lets a member read, switch on and switch off topics of notification. The memory holds the
 * reverse of what is shown, namely the topics switched off, so subscribing deletes an entry and
 * unsubscribing adds one.
 */
import { type Endpoints, Refusal } from './endpoints';

const codes = ['update_relevant', 'new_articles', 'community_chat', 'comment_post'];

/** What each member does not want to hear of. */
const silenced = new Map<number, Set<string>>();
const silencedBy = (userId: number) => {
  // Stored even when only read, so that later calls change this same set.
  const topics = silenced.get(userId) ?? new Set(['new_articles']);
  silenced.set(userId, topics);
  return topics;
};
const check = (topic: string) => {
  if (!codes.includes(topic)) throw new Refusal('There is no such topic');
};

export const notificationTopics: Endpoints = {
  'GET /v2/notification/topics': ({ member }) =>
    codes.map((topicCode) => ({ topicCode, isSelected: !silencedBy(member.userId).has(topicCode) })),
  'POST /v2/notification/subscribe-topic': ({ member, body: { notificationTopic } }) => {
    check(notificationTopic);
    // False when the topic was already switched on.
    return silencedBy(member.userId).delete(notificationTopic);
  },
  'POST /v2/notification/unsubscribe-topic': ({ member, body: { notificationTopic } }) => {
    check(notificationTopic);
    silencedBy(member.userId).add(notificationTopic);
    return true;
  },
};
