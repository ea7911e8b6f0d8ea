/*
 * Turns the poll's questions into pages and holds the index of the one on show. The answers come
 * in as `chosen`, matched to the questions by index, so both lists must keep the same order.
 */
import { useState } from 'react';

import { Pager } from '@/ui/layout/Pager';
import { useColor } from '@/ui/theme/useColor';

import type { ChosenAnswer, MeasuringImpactPoll } from './measuringImpactTypes';
import { Question } from './Question';
import { trackStage } from './trackStage';
import { useMobileColor } from './useMobileColor';

interface Props {
  poll: MeasuringImpactPoll;
  pollId: number;
  chosen: ChosenAnswer[];
  choose: (index: number, answer: ChosenAnswer) => void;
  submit: () => void;
  isSaving: boolean;
  setStarted: (isStarted: boolean) => void;
  onClose: () => void;
}

/** A page for each question; only the buttons turn them. */
export function QuestionPager({ poll, pollId, chosen, choose, submit, isSaving, setStarted, onClose }: Props) {
  const color = useColor();
  const colorOf = useMobileColor();
  // Begins at 0 on each mount, so a member who returns to the greeting and starts again sees the
  // first question.
  const [index, setIndex] = useState(0);
  // With three questions this is 2: pages 0 and 1 move on, page 2 submits, and going back from
  // page 0 leads to the greeting.
  const last = poll.pollQuestions.length - 1;
  // One colour marks the dots and the chosen faces on all pages; the fallbacks cover a poll
  // without questions or buttons.
  const [firstAction] = poll.pollQuestions[0]?.actions ?? [];
  const markColor = (firstAction && colorOf(firstAction)) || color.bluePacific;
  return (
    <Pager index={index} dotColor={markColor}>
      {poll.pollQuestions.map((question, at) => (
        <Question
          key={question.questionId}
          question={question}
          chosen={chosen[at]}
          chosenColor={markColor}
          isSaving={isSaving}
          onChoose={(answer) => choose(at, { ...answer, questionId: question.questionId })}
          onBack={() => (at ? setIndex(at - 1) : setStarted(false))}
          onNext={at === last ? submit : () => setIndex(at + 1)}
          exit={{ onPress: onClose, ...trackStage('close_polls', pollId, `closed in card ${at + 1}`) }}
        />
      ))}
    </Pager>
  );
}
