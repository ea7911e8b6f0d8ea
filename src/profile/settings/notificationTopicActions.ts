import { createAction, payload } from '@/core/store/action';
import type { Callbacks } from '@/core/store/request';

/** A kind of push message, and whether the member receives it. */
export interface NotificationTopic {
  topicCode: string;
  isSelected: boolean;
}

/** The codes to switch on, and those to switch off. */
export interface TopicChanges {
  subscribe: string[];
  unsubscribe: string[];
}

const failure = payload<{ error: Error }>();

export const notificationTopicLoad = createAction('NOTIFICATION_TOPIC_LOAD_REQUEST', payload<Callbacks>());
export const notificationTopicLoadSuccess = createAction(
  'NOTIFICATION_TOPIC_LOAD_SUCCESS',
  payload<NotificationTopic[]>(),
);
export const notificationTopicLoadFailure = createAction('NOTIFICATION_TOPIC_LOAD_FAILURE', failure);

export const notificationTopicSave = createAction(
  'NOTIFICATION_TOPIC_SAVE_REQUEST',
  payload<TopicChanges & Callbacks>(),
);
export const notificationTopicSaveSuccess = createAction('NOTIFICATION_TOPIC_SAVE_SUCCESS', payload<TopicChanges>());
export const notificationTopicSaveFailure = createAction('NOTIFICATION_TOPIC_SAVE_FAILURE', failure);
