import { createAction, payload } from '@/core/store/action';

import type { AnswerOption, FeedQuestionResult, FeedQuestionSubmission } from './questionCardTypes';

/** Every answer is followed by its question: several may be on their way. */
interface OfQuestion {
  questionId: number;
}
export interface AnswerRequest extends OfQuestion {
  submission: FeedQuestionSubmission;
  onFail?: (error: Error) => void;
}
export interface AnswerSuccess extends OfQuestion {
  data: FeedQuestionResult[];
}
export interface AnswerFailure extends OfQuestion {
  error: Error;
}

/** What the member has chosen and not sent yet. */
export const chooseAnswer = createAction('CHOOSE_ANSWER', payload<OfQuestion & { chosen: AnswerOption[] }>());

export const submitQuestionNewFeed = createAction('SUBMIT_QUESTION_NEW_FEED', payload<AnswerRequest>());
export const submitQuestionNewFeedSuccess = createAction('SUBMIT_QUESTION_NEW_FEED_SUCCESS', payload<AnswerSuccess>());
export const submitQuestionNewFeedFailure = createAction('SUBMIT_QUESTION_NEW_FEED_FAIL', payload<AnswerFailure>());

/** The same for a poll whose answer also goes into the One-Sheet. */
export const submitPollCardPOS = createAction('SUBMIT_QUESTION_POLL_CARD_POS', payload<AnswerRequest>());
export const submitPollCardPOSSuccess = createAction('SUBMIT_QUESTION_POLL_CARD_POS_SUCCESS', payload<AnswerSuccess>());
export const submitPollCardPOSFailure = createAction('SUBMIT_QUESTION_POLL_CARD_POS_FAIL', payload<AnswerFailure>());
