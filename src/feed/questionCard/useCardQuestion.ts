/*
 * Gives a question card its state and its handlers. The chosen options, the sending flag and the
 * results are read from the store by question id, so they outlive the card and do not mix between
 * cards. `submit` stores the choice and dispatches the request; the saga later writes the results
 * into the entities, from where this hook picks them up. `follow` and `dismiss` send their answer
 * and close the card without waiting.
 */
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { navigate } from '@/navigation/NavigationService';
import { openLink } from '@/services/links/openLink';
import { showFailure } from '@/ui/hooks/useFailureAlert';

import type { FeedQuestion } from '../newsFeed/newsFeedTypes';
import { chooseAnswer, submitPollCardPOS, submitQuestionNewFeed } from './questionCardActions';
import { cardQuestionReminderRedirect, isPoll } from './questionCardTables';
import type { AnswerOption } from './questionCardTypes';

/**
 * An option marked `other` also needs the member's own words. The result is a truthy or falsy
 * value rather than a boolean, which is enough for `every`.
 */
const isComplete = ({ answerId, questionAnswer, other, otherValue }: AnswerOption) =>
  answerId && questionAnswer && (!other || otherValue);

/**
 * `||` turns empty text into undefined, which JSON leaves out. Without an option just the two
 * question fields are sent.
 */
const toSingle = ({ questionId, questionCard }: FeedQuestion, option?: AnswerOption) => ({
  questionId,
  questionCard,
  answer: option?.questionAnswer || undefined,
  otherAnswer: option?.otherValue || undefined,
});

/**
 * Unlike `toSingle`, this keeps empty texts in the answer. `isOtherAnswer` follows the written
 * words, not the option's `other` mark: an option without words gives `otherAnswer: ''` and
 * `isOtherAnswer: false`.
 */
const toList = ({ questionId, questionCard, postType, question }: FeedQuestion, chosen: AnswerOption[]) =>
  chosen.map(({ questionAnswer, otherValue = '' }) => ({
    questionId,
    questionCard,
    answer: questionAnswer,
    otherAnswer: otherValue,
    isOtherAnswer: !!otherValue,
    postType,
    question,
  }));

/** Opens the screen or the web page to which an answer leads, if it does. */
const followSource = (source: string) => {
  // `profile` finds `MyProfile` and navigates there. Text that is not a key of the table is opened
  // as a link, and an empty source does nothing.
  const route = cardQuestionReminderRedirect[source as keyof typeof cardQuestionReminderRedirect];
  if (route) navigate(route);
  else if (source) openLink(source, { isShowSpinner: true });
};

/** What a question card shows and does. */
export const useCardQuestion = (question: FeedQuestion, onClose: () => void) => {
  const dispatch = useAppDispatch();
  const { questionId, postType, multiSelect } = question;
  // The default stands outside the selector, which thus returns the stored value itself and not a
  // fresh array on each run.
  const chosen = useAppSelector((state) => state.questionCard.chosen[questionId]) ?? [];
  const isLoading = useAppSelector((state) => state.questionCard.sending.includes(questionId));
  const results = useAppSelector((state) => state.entities.questionResults[questionId]);

  const choose = (options: AnswerOption[]) => dispatch(chooseAnswer({ questionId, chosen: options }));

  /** Polls wait for the results. An answer that fails stays chosen. */
  const submit = (options: AnswerOption[]) => {
    // The layer over the card stops fingers, but neither keyboards nor screen readers.
    if (isLoading) return;
    // Stored before sending, because the caller may pass options that were never put through
    // `choose`.
    choose(options);
    // A nonzero `postType` or `multiSelect` sends a list, even for a single option. Otherwise the
    // first option alone is sent.
    const submission = postType || multiSelect ? toList(question, options) : toSingle(question, options[0]);
    const send = postType ? submitPollCardPOS : submitQuestionNewFeed;
    dispatch(send({ questionId, submission, onFail: showFailure }));
  };
  /** Nothing comes back that the member would wait for. */
  const submitAndClose = (option?: AnswerOption) => {
    // No `onFail` is given, so a failure raises no alert over whatever follows the closed card.
    dispatch(submitQuestionNewFeed({ questionId, submission: toSingle(question, option) }));
    onClose();
  };

  return {
    chosen,
    canSubmit: chosen.length > 0 && chosen.every(isComplete),
    isLoading,
    results: isPoll(question) && results ? results : [],
    choose,
    submit,
    follow: (option: AnswerOption) => {
      submitAndClose(option);
      followSource(option.answerSource);
    },
    // The wrapper takes no argument, so a press event handed to it cannot end up as the option.
    dismiss: () => submitAndClose(),
  };
};
