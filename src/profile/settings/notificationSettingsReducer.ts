/*
 * Keeps the notification topics as last loaded or confirmed, and the codes whose change is still
 * open. A save marks its codes before the answer is known; a success or a fresh load clears them,
 * so after a failed save they stay marked.
 */
import { createSliceReducer } from '@/core/store/reducer';

import * as actions from './notificationTopicActions';

interface NotificationSettingsState {
  notificationTopics: actions.NotificationTopic[];
  /** Codes that were sent but not confirmed: what the server holds for them is not known. */
  unconfirmed: string[];
}

const initial: NotificationSettingsState = { notificationTopics: [], unconfirmed: [] };

export const notificationSettings = createSliceReducer(initial, (on) => {
  on(actions.notificationTopicLoadSuccess, (state, { payload }) =>
    Array.isArray(payload) ? { notificationTopics: payload, unconfirmed: [] } : state,
  );
  on(actions.notificationTopicSave, ({ unconfirmed }, { payload: { subscribe, unsubscribe } }) => ({
    unconfirmed: [...new Set([...unconfirmed, ...subscribe, ...unsubscribe])],
  }));
  // A code in both lists ends switched off; a topic in neither keeps its state.
  on(actions.notificationTopicSaveSuccess, ({ notificationTopics }, { payload: { subscribe, unsubscribe } }) => ({
    unconfirmed: [],
    notificationTopics: notificationTopics.map((topic) => ({
      ...topic,
      isSelected: (topic.isSelected || subscribe.includes(topic.topicCode)) && !unsubscribe.includes(topic.topicCode),
    })),
  }));
});
