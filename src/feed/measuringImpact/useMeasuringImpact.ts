/*
 * Loads one poll into the store on mounting, gathers the answers in local state, and turns their
 * points into one of the results that came with the poll. The poll and its loading and saving
 * flags live in the store; the start, the answers and the result live in the hook and go when its
 * component goes.
 */
import { useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAlert } from '@/ui/hooks/useFailureAlert';
import { useMount } from '@/ui/hooks/useMount';

import { measuringImpactLoad, measuringImpactSave } from './measuringImpactActions';
import type { ChosenAnswer, MeasuringImpactResult } from './measuringImpactTypes';

/** Leads the member from the greeting through the questions to the result. */
export const useMeasuringImpact = (pollId: number) => {
  const dispatch = useAppDispatch();
  const state = useAppSelector(({ measuringImpact }) => measuringImpact);
  const [isStarted, setStarted] = useState(false);
  /** In the order of the questions. */
  const [chosen, setChosen] = useState<ChosenAnswer[]>([]);
  const [result, setResult] = useState<MeasuringImpactResult>();

  const load = () => dispatch(measuringImpactLoad(pollId));
  useMount(load);
  useFailureAlert(state.errorSaveMeasuringImpact);

  const submit = () => {
    // Without a loaded poll the list of results is empty, so nothing is found below and nothing is
    // sent.
    const { groupId = 0, pollResults = [] } = state.measuringImpact ?? {};
    const score = chosen.reduce((sum, { answerPoint }) => sum + answerPoint, 0);
    // Both ends of a range count: answers of 2, 0 and 3 points give 5, which fits a range from 5
    // to 8. Where ranges overlap, the first in the list wins.
    const reached = pollResults.find(({ minPoint, maxPoint }) => minPoint <= score && score <= maxPoint);
    if (!reached) return;
    const confirms = chosen.map(({ answerId, questionId }) => ({ answerId, questionId }));
    const body = { groupId, answerResultId: reached.answerResultId, confirms };
    dispatch(measuringImpactSave({ body, onSuccess: () => setResult(reached) }));
  };

  return {
    poll: state.isLoadingMeasuringImpact || state.errorMeasuringImpact ? undefined : state.measuringImpact,
    error: state.errorMeasuringImpact,
    load,
    isStarted,
    setStarted,
    chosen,
    // Writing by index replaces an earlier answer to the same question instead of adding a second,
    // and the copy gives React a new array to notice.
    choose: (index: number, answer: ChosenAnswer) => setChosen(Object.assign([...chosen], { [index]: answer })),
    submit,
    isSaving: state.isLoadingSaveMeasuringImpact,
    result,
  };
};
