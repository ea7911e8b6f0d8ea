/*
 * Writes the texts above the answers. An ordinary card shows a label, the question and, for a
 * fact, its source, and stays the same when results arrive. A One-Sheet poll has a heading of its
 * own, which gives way to a title for the results.
 */
import { View } from 'react-native';

import { t } from '@/core/texts/translate';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import type { FeedQuestion } from '../newsFeed/newsFeedTypes';
import { styles } from './questionCardStyles';
import { cardQuestionTitleType, isOneSheetPoll, typeOf } from './questionCardTables';

interface Props {
  question: FeedQuestion;
  hasResult: boolean;
}

export function QuestionHeading({ question, hasResult }: Props) {
  const color = useColor();
  const type = typeOf(question);
  if (isOneSheetPoll(question)) return <OneSheetHeading question={question} hasResult={hasResult} />;

  // The question's own label wins; if it is empty, the translated title of the type stands in.
  // With neither, no label is drawn.
  const label = question.questionCard || (type && t(cardQuestionTitleType[type]));
  return (
    <View style={styles.heading}>
      {label ? (
        <TextCustom font="fontMedium" style={styles.label(color)}>
          {label}
        </TextCustom>
      ) : null}
      <TextCustom role="heading" font="fontMedium" style={styles.title(color)}>
        {question.question}
      </TextCustom>
      {type === 'fact' && question.questionSource ? (
        <TextCustom font="fontItalic" style={styles.label(color)}>
          {question.questionSource}
        </TextCustom>
      ) : null}
    </View>
  );
}

/** A poll that feeds the One-Sheet says so first. */
function OneSheetHeading({ question: { questionCardPOS, intro, question }, hasResult }: Props) {
  const color = useColor();
  // The title replaces the question too, not just the introduction.
  if (hasResult)
    return (
      <TextCustom role="heading" font="fontMedium" style={styles.title(color)}>
        {t('CARD_QUESTION.TITLE_RESULT')}
      </TextCustom>
    );
  // The optional texts use a ternary with null because && would leave an empty string as a child
  // of the View, and React Native wants strings inside a Text.
  return (
    <View style={styles.heading}>
      {questionCardPOS ? (
        <TextCustom role="heading" font="fontMedium" style={[styles.title(color), styles.atStart]}>
          {questionCardPOS}
        </TextCustom>
      ) : null}
      {intro ? <TextCustom style={styles.intro(color)}>{intro}</TextCustom> : null}
      <TextCustom font="fontMedium" style={[styles.title(color), styles.atStart]}>
        {question}
      </TextCustom>
    </View>
  );
}
