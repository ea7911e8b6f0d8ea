import { useEffect, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { createErrorSelector, createLoadingSelector } from '@/core/store/requestState';
import { t } from '@/core/texts/translate';
import { useNav } from '@/navigation/useNav';
import { useMount } from '@/ui/hooks/useMount';

import { signUpGetFirstQuestion, signUpGetSecondQuestion } from './signUpActions';
import type { PatientProfileRow, SignUpQuestion, SignUpRequest } from './signUpTypes';
import { useFinishSignUp } from './useFinishSignUp';

const requests = ['SIGN_UP_GET_FIRST_QUESTION', 'SIGN_UP_GET_SECOND_QUESTION'];
const isLoadingQuestion = createLoadingSelector(requests);
const questionError = createErrorSelector(requests);

export interface Answers {
  chosen: string[];
  /** The member's own words for "Other". */
  other: string;
}
const none: Answers = { chosen: [], other: '' };
const isYes = ({ chosen } = none) => chosen.includes(t('GLOBAL.YES'));

/** A row for each chosen answer, in the order in which they were offered. */
const toRows = (
  { questionId, questionCard, formQuestionValidAnswers }: SignUpQuestion,
  { chosen, other } = none,
): PatientProfileRow[] =>
  formQuestionValidAnswers
    .filter(({ questionValidAnswer }) => chosen.includes(questionValidAnswer))
    .map(({ questionValidAnswer: answer, isOther }) => ({
      patientProfileId: 0,
      questionId,
      questionCard,
      answer,
      otherAnswer: isOther ? other : '',
    }));

/** The back buttons lead through the steps; only from the first one they leave the page. */
const useStepBack = (step: number, setStep: (step: number) => void) => {
  const { addListener } = useNav<'SignUpFennicTest'>();
  useEffect(() =>
    addListener('beforeRemove', (event) => {
      if (step === 0 || !['GO_BACK', 'POP'].includes(event.data.action.type)) return;
      event.preventDefault();
      setStep(step - 1);
    }),
  );
};

/** Two questions come before the display name; the second depends on whether the first was answered with "Yes". */
export const useFennicSignUp = (request: SignUpRequest) => {
  const dispatch = useAppDispatch();
  const { questions, isLoading } = useAppSelector((state) => state.signUp);
  const isAsking = useAppSelector(isLoadingQuestion);
  const hasFailed = !!useAppSelector(questionError);

  const [step, setStep] = useState(0);
  useStepBack(step, setStep);
  const [answers, setAnswers] = useState([none]);
  const patientProfileData = questions.flatMap((question, index) => toRows(question, answers[index]));
  const answered = { ...request, patientProfileData };
  const finish = useFinishSignUp(answered);

  // Apple has told the name already.
  const { displayName } = request.payload;
  const stepCount = request.type === 'apple' && displayName ? 2 : 3;

  const load = (index: number, first = answers[0]) =>
    dispatch(index === 0 ? signUpGetFirstQuestion() : signUpGetSecondQuestion(isYes(first)));
  useMount(() => load(0));

  return {
    isLoading: isLoading || isAsking,
    hasFailed,
    reload: () => load(step),
    step,
    stepCount,
    question: questions[step],
    isMultiple: step === 1 && isYes(answers[0]),
    answers: answers[step] ?? none,
    answer: (given: Answers) => {
      // Another first answer leads to another second question.
      setAnswers([...answers.slice(0, step), given]);
      if (step === 0 && given.chosen.length) load(1, given);
    },
    goOn: () => (step + 1 < stepCount ? setStep(step + 1) : finish(displayName)),
    answered,
  };
};
