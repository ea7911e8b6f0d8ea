/*
 * Declares the messages between the poll's components, its reducer and its saga. Loading and
 * saving have a start, a success and a failure, while the login count reports success through its
 * callback alone.
 */
import { createAction, payload } from '@/core/store/action';

import type { MeasuringImpactPoll, MeasuringImpactSaveBody } from './measuringImpactTypes';

const failure = payload<{ error: Error }>();

export const measuringImpactLoad = createAction('MEASURING_IMPACT_LOAD', payload<number>());
export const measuringImpactLoadSuccess = createAction('MEASURING_IMPACT_LOAD_SUCCESS', payload<MeasuringImpactPoll>());
export const measuringImpactLoadFailure = createAction('MEASURING_IMPACT_LOAD_FAILURE', failure);

/**
 * `onSuccess` runs only if the server answers yes; a reply that means no ends the save without it
 * and without an error.
 */
export const measuringImpactSave = createAction(
  'MEASURING_IMPACT_SAVE',
  payload<{ body: MeasuringImpactSaveBody; onSuccess: () => void }>(),
);
export const measuringImpactSaveSuccess = createAction('MEASURING_IMPACT_SAVE_SUCCESS');
export const measuringImpactSaveFailure = createAction('MEASURING_IMPACT_SAVE_FAILURE', failure);

/** Asks the server whether it is time for the poll on offer; `onDue` is told which one that is. */
export const countUserLogin = createAction('COUNT_USER_LOGIN', payload<{ onDue: (pollId: number) => void }>());
export const countUserLoginFailure = createAction('COUNT_USER_LOGIN_FAILURE', failure);
