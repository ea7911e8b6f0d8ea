/*
 * Answers the settings requests in the store: each one calls the API and ends in its success or
 * failure. Loading, saving and reporting are put together from the shared answer and refused
 * helpers, while deletion has its own saga because its reply decides on a further step. A saved
 * topic change passes on the changes of the request, since the reply holds no data to update the
 * topics with.
 */
import { put } from 'typed-redux-saga';

import { tellAccountDeleted } from '@/auth/session/loginActions';
import { answer, refused } from '@/core/store/request';
import { ask, latest, watcher } from '@/core/store/watcher';
import { showFailure } from '@/ui/hooks/useFailureAlert';

import { deleteAccountFailure, deleteAccountRequest, deleteAccountSuccess } from './deleteAccountActions';
import * as topics from './notificationTopicActions';
import { reportBugRequest } from './reportBugActions';
import { settingsApi as api } from './settingsApi';

function* deleteAccount() {
  const reply = yield* ask(api.apiDeleteAccount);
  yield* put(deleteAccountSuccess());
  // Without a word from the server, the live connection tells when the account is gone.
  if (reply) yield* put(tellAccountDeleted());
}

export const settingsSaga = watcher(
  latest(deleteAccountRequest, deleteAccount, (reason) => {
    // The deletion request carries no callbacks through which a page could report the error, so it
    // is shown here before the failure action is handed back.
    showFailure(reason.error);
    return deleteAccountFailure(reason);
  }),
  latest(
    topics.notificationTopicLoad,
    answer(api.getNotificationTopics, topics.notificationTopicLoadSuccess),
    refused(topics.notificationTopicLoadFailure),
  ),
  latest(
    topics.notificationTopicSave,
    answer(api.saveNotificationTopics, (_, changes) => topics.notificationTopicSaveSuccess(changes)),
    refused(topics.notificationTopicSaveFailure),
  ),
  latest(reportBugRequest, answer(api.postReportBug), refused()),
);
