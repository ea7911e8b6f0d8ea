/*
 * Turns a short table of rows into complete question cards. Each row states what is special about
 * it, options expands its answers from plain texts, and the final map adds the number and the
 * defaults. The row is spread last, so its own values win over the defaults.
 */
import type { FeedQuestion } from '@/feed/newsFeed/newsFeedTypes';

/**
 * Answer ids start at 1 again for each question, so an answer is known only together with its
 * questionId.
 */
const options = (...texts: string[]) =>
  texts.map((text, index) => {
    // The part after " > " says where the answer leads: "Open My Care > care" gives "Open My Care"
    // and "care". Both "Later > " and "Not now" end with an empty source. The spaces belong to the
    // separator.
    const [questionAnswer = '', answerSource = ''] = text.split(' > ');
    // The match is exact: "other" or "Other reasons" would not count as the free answer.
    return { answerId: index + 1, questionAnswer, other: questionAnswer === 'Other', answerSource };
  });

/**
 * Three fields are required because no default exists for them; even a card without answers has to
 * say so with an empty list.
 */
type Row = Pick<FeedQuestion, 'formSection' | 'question' | 'answer'> & Partial<FeedQuestion>;

/**
 * The order gives the numbers: the first row becomes question 1, the eleventh question 11. A row
 * put in between renumbers those after it.
 */
const rows: Row[] = [
  {
    formSection: 'Polls multiple choice',
    question: 'What reminds you of your drops?',
    answer: options('I link them to a meal', 'I set an alarm on my phone', 'Someone at home reminds me', 'Other'),
  },
  {
    formSection: 'Friendly Reminder',
    question: 'Have you written down what you take, for your next appointment?',
    answer: options('Open My Care > care', 'Later > '),
  },
  {
    formSection: 'Fun facts',
    question: 'You blink about fifteen times a minute, and half as often when you read a screen.',
    questionSource: 'Look up from time to time: it does your eyes good.',
    answer: options('I knew that', 'New to me'),
  },
  {
    formSection: 'Polls scale',
    question: 'How rested do you feel today?',
    answer: options('Not at all', 'A little', 'Fairly', 'Very', 'Fully'),
  },
  {
    formSection: 'Polls multiple choice',
    question: 'Which other conditions do you live with?',
    questionCardPOS: 'For your One-Sheet',
    intro: 'What you choose is added to your Patient One-Sheet.',
    postType: 2,
    multiSelect: true,
    answer: options('High blood pressure', 'Diabetes', 'Asthma', 'Other'),
  },
  {
    formSection: 'Friendly Reminder',
    question: 'Somebody in the community may have the same question as you.',
    answer: options('Go to the Community Chat > community', 'Read our guide > https://example.org/guide'),
  },
  {
    formSection: 'Polls multiple choice',
    questionCard: 'Question of the week',
    question:
      'What do you do for yourself on a day when nothing wants to succeed, and everybody needs something from you?',
    multiSelect: true,
    answer: options(
      'I call a friend',
      'I go outside, even when it rains, and come back when I feel better',
      'I rest',
      'Other',
    ),
  },
  {
    formSection: 'Friendly Reminder',
    question: 'Your profile tells others who you are.',
    answer: options('Open my profile > profile', 'Open my notebook > mynotebook', 'Not now'),
  },
  {
    formSection: 'Polls multiple choice',
    question: 'Do you take medication every day?',
    questionCardPOS: 'For your One-Sheet',
    postType: 3,
    answer: options('Yes', 'No', 'Other'),
  },
  { formSection: 'Fun facts', question: 'Tears are about a quarter as salty as the sea.', answer: [] },
  {
    formSection: 'Polls scale',
    question: 'How was your night?',
    answer: options('Awful', 'Short', 'So-so', 'Fine', 'Good', 'Perfect'),
  },
];

/** The question cards of the feed. The first has the number of an article, as may happen. */
export const questions = rows.map(
  (row, index): FeedQuestion => ({
    questionId: index + 1,
    questionCard: '',
    questionCardPOS: '',
    intro: '',
    postType: 0,
    multiSelect: false,
    questionSource: '',
    ...row,
  }),
);
