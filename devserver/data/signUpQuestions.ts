/*
 * Builds the sign-up questions of one edition, keyed by when they are asked: first, then positive
 * or negative.
 */
import type { SignUpQuestion } from '@/auth/signUp/signUpTypes';

/**
 * Answer ids derive from the question: 61 gives 6100 to 6102, and 62 starts at 6200. They stay
 * distinct for up to a hundred answers each.
 */
const ask = (questionId: number, questionCard: string, question: string, answers: string[]): SignUpQuestion => ({
  questionId,
  questionCard,
  question,
  formQuestionValidAnswers: answers.map((answer, index) => ({
    questionValidAnswerId: 100 * questionId + index,
    questionValidAnswer: answer,
    isOther: answer === 'Other',
  })),
});

/** What the Fennic edition asks new members. The second question follows from the answer to the first. */
export const fennicQuestions = {
  first: ask(61, 'FENNIC_TEST', 'Have you had a positive fennic test?', ['Yes', 'No', 'Not sure']),
  positive: ask(62, 'FENNIC_EFFECTS', 'What do you still notice today?', [
    'Tiredness',
    'Short of breath',
    'Trouble sleeping',
    'Loss of taste or smell',
    'Nothing',
    'Other',
  ]),
  negative: ask(63, 'FENNIC_REASON', 'What brings you here?', [
    'I care for someone with fennic',
    'I work in health care',
    'I want to learn more',
  ]),
};
