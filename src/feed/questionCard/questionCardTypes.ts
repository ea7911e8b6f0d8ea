import type { FeedQuestionAnswer } from '../newsFeed/newsFeedTypes';

/** How many of the community gave an answer. */
export interface FeedQuestionResult {
  /** What the results call it. */
  answer: string;
  questionAnswer: string;
  /** 0 to 100; some editions get fractions. */
  percent: number;
}

/** An option that the member has chosen, with the words that it may ask for. */
export interface AnswerOption extends FeedQuestionAnswer {
  otherValue?: string;
}

/** One answer as the server takes it; what is empty is left out. */
interface SingleAnswer {
  questionId: number;
  questionCard: string;
  answer?: string;
  otherAnswer?: string;
}

/** One of several answers to a question, or one that goes into the One-Sheet. */
interface ListedAnswer extends SingleAnswer {
  isOtherAnswer: boolean;
  postType: number;
  question: string;
}

export type FeedQuestionSubmission = SingleAnswer | ListedAnswer[];
