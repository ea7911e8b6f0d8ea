import { delay, put } from 'typed-redux-saga';

import { ask, latest, load, watcher } from '@/core/store/watcher';

import * as actions from './myProfileActions';
import { myProfileApi as api } from './myProfileApi';

/** Several screens may ask in the same moment: the newest request alone is sent. */
const soon = <A>(worker: (action: A) => Generator) =>
  function* (action: A) {
    yield* delay(100);
    yield* worker(action);
  };

function* fetchMyProfile() {
  const { profile, updateAppInfo } = yield* ask(api.apiFetchMyProfile);
  yield* put(actions.fetchMyProfileSuccess(profile, updateAppInfo));
}

export const myProfileWatcher = watcher(
  latest(actions.requestFetchMyProfile, soon(fetchMyProfile), actions.fetchMyProfileFailed),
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
