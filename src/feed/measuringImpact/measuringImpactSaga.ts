/*
 * Runs the three requests of the poll, each paired with the action that reports its failure. A
 * loaded poll goes to the store, while saving and counting compare a text reply with `yes` and
 * then call back to the component.
 */
import { put, select } from 'typed-redux-saga';

import type { RootState } from '@/core/start/rootReducer';
import { ask, latest, load, watcher } from '@/core/store/watcher';

import * as actions from './measuringImpactActions';
import { measuringImpactApi as api } from './measuringImpactApi';

const yes = 'Success';

function* save({ payload: { body, onSuccess } }: ReturnType<typeof actions.measuringImpactSave>) {
  const answer = yield* ask(api.apiSaveOnBoardingPollCard, body);
  // Comes before the check, so the loading flag drops even if the reply means no.
  yield* put(actions.measuringImpactSaveSuccess());
  if (answer === yes) onSuccess();
}

function* countLogins({ payload: { onDue } }: ReturnType<typeof actions.countUserLogin>) {
  const answer = yield* ask(api.apiCountUserLoginSuccessful);
  // Read after the reply has come; an id of 0 or less opens nothing.
  const pollId = yield* select((state: RootState) => state.login.onboardingPollId);
  if (answer === yes && pollId > 0) onDue(pollId);
}

export const measuringImpactSaga = watcher(
  latest(
    actions.measuringImpactLoad,
    load(api.apiGetOnBoardingPollCard, actions.measuringImpactLoadSuccess),
    actions.measuringImpactLoadFailure,
  ),
  latest(actions.measuringImpactSave, save, actions.measuringImpactSaveFailure),
  latest(actions.countUserLogin, countLogins, actions.countUserLoginFailure),
);
