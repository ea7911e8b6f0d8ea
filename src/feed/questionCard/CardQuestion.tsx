/*
 * Puts a question card together: the hook holds the state and the actions, typeOf finds the kind,
 * and the table picks the controls that call those actions. Once the hook has results, they take
 * the place of the controls inside the same frame.
 */
import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { t } from '@/core/texts/translate';

import type { FeedQuestion } from '../newsFeed/newsFeedTypes';
import { AnswerList } from './AnswerList';
import { ButtonList } from './ButtonList';
import { QuestionCardButton } from './QuestionCardButton';
import { QuestionCardFrame } from './QuestionCardFrame';
import { QuestionResultList } from './QuestionResultList';
import { type CardQuestionType, typeOf } from './questionCardTables';
import { ScaleList } from './ScaleList';
import { useCardQuestion } from './useCardQuestion';

/**
 * Derived from the hook, so that the controls are checked against what it really returns.
 */
type Card = ReturnType<typeof useCardQuestion>;

/** How each kind of card is answered; a fact is only closed. */
const answerControls: Record<CardQuestionType, ((question: FeedQuestion, card: Card) => ReactElement) | null> = {
  // Answering takes two steps here: choose only keeps the list, and the button, held back until
  // canSubmit, sends it.
  multi: (question, { chosen, choose, canSubmit, submit }) => (
    <>
      <AnswerList question={question} chosen={chosen} onChange={choose} />
      <QuestionCardButton title={t('GLOBAL.SUBMIT')} disabled={!canSubmit} onPress={() => submit(chosen)} />
    </>
  ),
  // The tap itself is the answer, so the option goes straight to submit as a list of one;
  // chosen[0] serves only to mark it.
  scale: ({ answer }, { chosen, submit }) => (
    <ScaleList options={answer} chosen={chosen[0]} onPress={(option) => submit([option])} />
  ),
  reminder: ({ answer }, { follow }) => <ButtonList options={answer} onPress={follow} />,
  fact: null,
};

interface Props {
  question: FeedQuestion;
  /** The member is done with the card. */
  onClose: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A question to the member, between the articles. */
export function CardQuestion({ question, onClose, containerStyle }: Props) {
  const card = useCardQuestion(question, onClose);
  // Without a type the frame and the heading are still drawn, but no controls.
  const type = typeOf(question);
  // Only a fact gets the closing sign, which goes through the hook's dismiss. The button under the
  // results calls onClose directly, as the answer has been sent by then.
  return (
    <QuestionCardFrame
      question={question}
      hasResult={card.results.length > 0}
      isLoading={card.isLoading}
      onClose={type === 'fact' ? card.dismiss : undefined}
      containerStyle={containerStyle}
    >
      {card.results.length ? (
        <>
          <QuestionResultList results={card.results} />
          <QuestionCardButton title={t('GLOBAL.CLOSE')} onPress={onClose} />
        </>
      ) : (
        type && answerControls[type]?.(question, card)
      )}
    </QuestionCardFrame>
  );
}
