/*
 * Keeps the loaded poll and the progress and errors of its three requests. The poll is sorted
 * once, on its way in, so the components can map its lists as they stand. The chosen answers and
 * the result are not held here.
 */
import { createSliceReducer } from '@/core/store/reducer';

import * as actions from './measuringImpactActions';
import type { MeasuringImpactPoll } from './measuringImpactTypes';

interface MeasuringImpactState {
  measuringImpact?: MeasuringImpactPoll;
  isLoadingMeasuringImpact: boolean;
  errorMeasuringImpact?: Error;
  isLoadingSaveMeasuringImpact: boolean;
  errorSaveMeasuringImpact?: Error;
  /**
   * Has no loading flag beside it, as the login count runs without a sign to the member unless it
   * fails.
   */
  errorCountUserLogin?: Error;
}

const initial: MeasuringImpactState = { isLoadingMeasuringImpact: false, isLoadingSaveMeasuringImpact: false };

/** In the order of a field; a list that the server leaves out is empty. */
const sortBy = <Field extends string, Item extends Record<Field, number>>(field: Field, items: Item[] = []) =>
  [...items].sort((a, b) => a[field] - b[field]);

/**
 * Serves questions and results alike, since both carry `actions`, and keeps the other fields of
 * either type.
 */
const sortActions = <Page extends Pick<MeasuringImpactPoll['pollResults'][number], 'actions'>>(page: Page) => ({
  ...page,
  actions: sortBy('actionSequence', page.actions),
});

/** The results stay as they come: where two bands hold a score, the first counts. */
const sortPoll = (poll: MeasuringImpactPoll): MeasuringImpactPoll => ({
  ...poll,
  pollActions: sortBy('actionSequence', poll.pollActions),
  pollQuestions: sortBy('questionSequence', poll.pollQuestions)
    .map(sortActions)
    .map((question) => ({ ...question, answers: sortBy('answerSequence', question.answers) })),
  pollResults: (poll.pollResults ?? []).map(sortActions),
});

export const measuringImpact = createSliceReducer(initial, (on) => {
  // The old error goes at the start, so a retry doesn't run under the message of the last attempt.
  on(actions.measuringImpactLoad, () => ({ isLoadingMeasuringImpact: true, errorMeasuringImpact: undefined }));
  // Questions that arrive with the sequences 3, 1, 2 are stored as 1, 2, 3. The pager matches
  // answers to questions by their index in this order.
  on(actions.measuringImpactLoadSuccess, (_, { payload }) => ({
    isLoadingMeasuringImpact: false,
    measuringImpact: sortPoll(payload),
  }));
  on(actions.measuringImpactLoadFailure, (_, { payload }) => ({
    isLoadingMeasuringImpact: false,
    errorMeasuringImpact: payload.error,
  }));

  on(actions.measuringImpactSave, () => ({ isLoadingSaveMeasuringImpact: true, errorSaveMeasuringImpact: undefined }));
  // Says that the request has ended, not that the server agreed: the saga sends it before it looks
  // at the reply.
  on(actions.measuringImpactSaveSuccess, () => ({ isLoadingSaveMeasuringImpact: false }));
  on(actions.measuringImpactSaveFailure, (_, { payload }) => ({
    isLoadingSaveMeasuringImpact: false,
    errorSaveMeasuringImpact: payload.error,
  }));

  on(actions.countUserLogin, () => ({ errorCountUserLogin: undefined }));
  on(actions.countUserLoginFailure, (_, { payload }) => ({ errorCountUserLogin: payload.error }));
});
