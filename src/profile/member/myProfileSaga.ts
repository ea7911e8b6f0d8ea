/*
 * Connects the profile's request actions with the server calls and turns the results into success
 * or failure actions. Most requests wait a moment first, so that a burst of them ends in one call.
 * A saved photo or form is passed on to the session after its success action.
 */
import { delay, put } from 'typed-redux-saga';

import { updateDataLogin } from '@/auth/session/loginActions';
import type { SignedInUser } from '@/auth/session/loginTypes';
import { answer, refused } from '@/core/store/request';
import { ask, every, latest, load, watcher } from '@/core/store/watcher';

import * as actions from './myProfileActions';
import { myProfileApi as api } from './myProfileApi';
import type { ProfileRecord } from './myProfileTypes';

/** Several screens may ask in the same moment: the newest request alone is sent. */
const soon = <A>(worker: (action: A) => Generator) =>
  function* (action: A) {
    // The wait has to come before the worker: a newer request can then take over while nothing has
    // been sent.
    yield* delay(100);
    yield* worker(action);
  };

/**
 * A failure doesn't reach the `put`; it is reported through the `fetchMyProfileFailed` given to
 * the watcher.
 */
function* fetchMyProfile() {
  const { profile, updateAppInfo } = yield* ask(api.apiFetchMyProfile);
  yield* put(actions.fetchMyProfileSuccess(profile, updateAppInfo));
}

/** The session holds the member's name and photo, too. */
function* keepInSession({ payload }: { payload: Partial<ProfileRecord> }) {
  yield* put(updateDataLogin(payload as Partial<SignedInUser>));
}

/**
 * `answer` serves the requests that carry callbacks, `load` those whose result just goes to the
 * store. The search for places and the account type question start without the wait.
 * `keepInSession` listens to the success actions, so the session gets what the server confirmed
 * and not what the form contained.
 */
export const myProfileWatcher = watcher(
  latest(actions.requestFetchMyProfile, soon(fetchMyProfile), actions.fetchMyProfileFailed),
  latest(
    actions.requestUpdateAvatarProfile,
    soon(answer(api.apiUploadAvatarMyProfile, actions.updateAvatarSuccess)),
    refused(actions.updateAvatarFailed),
  ),
  latest(
    actions.requestUpdateProfileInfo,
    soon(answer(api.apiUpdateProfileInfo, actions.updateProfileInfoSuccess)),
    refused(actions.updateProfileInfoFailed),
  ),
  every(actions.updateAvatarSuccess, keepInSession),
  every(actions.updateProfileInfoSuccess, keepInSession),
  latest(actions.searchLocation, answer(api.apiGetLocation), refused()),
  latest(
    actions.getAccountType,
    load(api.apiGetAccountType, actions.getAccountTypeSuccess),
    actions.getAccountTypeFail,
  ),
  latest(
    actions.updateAccountTypeAction,
    soon(load(api.apiUpdateUserTypePoll, actions.updateAccountTypeSuccess)),
    actions.updateAccountTypeFail,
  ),
  latest(actions.getGender, soon(load(api.apiGetGenders, actions.getGenderSuccess)), actions.getGenderFailure),
  latest(
    actions.getEthnicity,
    soon(load(api.apiGetEthnicity, actions.getEthnicitySuccess)),
    actions.getEthnicityFailure,
  ),
  latest(
    actions.updateRelatedResourceBtn,
    load(api.apiClosePinkPopupOnCommunityChat, () => actions.updateRelatedResourceBtnSuccess()),
    actions.updateRelatedResourceBtnFailure,
  ),
);
