/*
 * Holds two polls built by small helpers that fill in ids, order and points. Both polls share the
 * same questions and result cards, so a change to these shows in both. Each answer carries points,
 * and each card covers a range of them.
 */
import type { MeasuringImpactAction, MeasuringImpactPoll } from '@/feed/measuringImpact/measuringImpactTypes';

/**
 * The dark colour falls back to the light one, so one colour serves both modes; with neither
 * given, both are empty.
 */
const button = (
  actionName: string,
  actionSequence = 1,
  mobileLightColor = '',
  mobileDarkColor = mobileLightColor,
): MeasuringImpactAction => ({ actionName, actionSequence, mobileLightColor, mobileDarkColor });

/**
 * From least to most confident: the position decides the points, so the order matters.
 */
const scale = [
  ['notConfidentAtAll', 'Not confident at all'],
  ['slightlyConfident', 'Slightly confident'],
  ['somewhatConfident', 'Somewhat confident'],
  ['veryConfident', 'Very confident'],
  ['completelyConfident', 'Completely confident'],
];

/**
 * The id is also the place in the sequence, which lets the array be unsorted. Question 3 gets
 * answers 30 to 34, worth 1 to 5 points. More than ten answers would run into the ids of the next
 * question.
 */
const question = (questionId: number, text: string, next: string) => ({
  questionId,
  question: text,
  questionSequence: questionId,
  answers: scale.map(([answerImage = '', answer = ''], at) => ({
    answerId: 10 * questionId + at,
    answer,
    answerImage,
    answerSequence: at + 1,
    answerPoint: at + 1,
  })),
  actions: [button(next)],
});

const result = (minPoint: number, maxPoint: number, card: number, cardTitle: string, cardBody: string) => ({
  answerResultId: card,
  minPoint,
  maxPoint,
  cardType: `CARD_${card}`,
  cardTitle,
  cardBody,
  actions: [button('Back to my newsfeed')],
});

/**
 * Three questions of 1 to 5 points add up to 3 to 15, and the ranges cover that without gap or
 * overlap: 2 + 3 + 4 = 9 falls to card 2. Another question or answer would need new ranges.
 */
const pollResults = [
  result(3, 7, 1, 'We are in this together', 'Others began where you are. <i>Ask them anything</i> in the community.'),
  result(8, 11, 2, 'You are well on your way', 'Every article you read adds to what you know.'),
  result(12, 15, 3, 'You know your way around!', 'Would you tell others in the community how you do it?'),
];

/** In no order, as the server may send them. */
const pollQuestions = [
  question(3, 'How confident are you that you can manage your treatment every day?', 'Submit'),
  question(1, 'How confident are you that you can <i>explain your condition</i> to a friend?', 'Next'),
  question(2, 'How confident are you that you know what to ask your doctor?', 'Next'),
];

/** The poll of new members, and the one that follows some weeks later. */
export const polls: MeasuringImpactPoll[] = [
  {
    groupId: 1,
    groupTitle: 'Welcome to Velmora!',
    groupBody: 'Three short questions help us to choose what you read. <i>There are no wrong answers.</i>',
    mobileLightColor: '',
    mobileDarkColor: '',
    pollActions: [button("Let's start"), button('Maybe later', 2)],
    pollQuestions,
    pollResults,
  },
  {
    groupId: 2,
    groupTitle: 'Good to see you again',
    groupBody: 'You have been here for a while. Has it helped you?',
    mobileLightColor: '#6A62C2',
    mobileDarkColor: '#4F489C',
    pollActions: [button('Yes, ask me', 1, '#6A62C2', '#4F489C'), button('Not now', 2)],
    pollQuestions,
    pollResults,
  },
];
