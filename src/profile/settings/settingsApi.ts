/*
 * Sends the requests of the settings pages and hands back their results. Topic changes go out as
 * one request per code, so a save that ends in a failure may still have been applied in part.
 */
import { ApiClient } from '@/core/http/apiClient';
import { type ApiResult, handleApiResolve, handleFunction } from '@/core/http/apiResult';

import type { NotificationTopic, TopicChanges } from './notificationTopicActions';

const changeTopic = (change: 'subscribe' | 'unsubscribe') => (notificationTopic: string) =>
  handleFunction(ApiClient.post(`/v2/notification/${change}-topic`, { notificationTopic }));
const subscribeNotificationTopic = changeTopic('subscribe');
const unsubscribeNotificationTopic = changeTopic('unsubscribe');

export const settingsApi = {
  getNotificationTopics: () =>
    handleFunction<NotificationTopic[]>(ApiClient.get('/v2/notification/topics', { version: '12.0' })),
  /** A request for each change, all at once; the first failure stands for all. */
  saveNotificationTopics: async ({ subscribe, unsubscribe }: TopicChanges): Promise<ApiResult<unknown>> => {
    const results = await Promise.all([
      ...subscribe.map(subscribeNotificationTopic),
      ...unsubscribe.map(unsubscribeNotificationTopic),
    ]);
    // The first failure is the first in the order of the lists, not in time. If two codes are
    // subscribed and a third fails to unsubscribe, the result is that of the third. Without a
    // failure, or without any change, it is { data: null }.
    return results.find(({ err }) => err) ?? { data: null };
  },

  apiDeleteAccount: () => handleFunction<unknown>(ApiClient.delete('v2/users/me/remove')),
  postReportBug: ({ content }: { content: string }) =>
    handleApiResolve<unknown>(ApiClient.post('v2/users/report-issues', { mobile: true, content })),
};
