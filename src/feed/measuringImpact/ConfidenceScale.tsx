/*
 * Draws one question's answers as a radio group with a face and a label at each of five fixed
 * places. The window width, the system font scale and the member's font settings give a label
 * size, and that size picks the layout: columns side by side, or rows when the labels would be too
 * small. The choice lives with the parent: `chosen` comes in and a press goes out through
 * `onChoose`.
 */
import { Image, useWindowDimensions, View } from 'react-native';

import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import * as images from '@/ui/media/images';
import { TextCustom } from '@/ui/text/TextCustom';
import { useAccessibility } from '@/ui/theme/accessibilitySetting';
import { fontDyslexia } from '@/ui/theme/fonts';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { styles } from './measuringImpactStyles';
import type { MeasuringImpactAnswer, MeasuringImpactQuestion } from './measuringImpactTypes';

/**
 * Keyed by the server's `answerImage`; an unknown name gives `undefined`, and the face is then a
 * plain coloured square.
 */
const pictures: Partial<Record<string, number>> = {
  notConfidentAtAll: images.NOT_CONFIDENT_AT_ALL,
  slightlyConfident: images.SIGHTLY_CONFIDENT,
  somewhatConfident: images.SOMEWHAT_CONFIDENT,
  veryConfident: images.VERY_CONFIDENT,
  completelyConfident: images.COMPLETELY_CONFIDENT,
};

const places = [1, 2, 3, 4, 5];

interface Props {
  question: MeasuringImpactQuestion;
  chosen?: MeasuringImpactAnswer;
  chosenColor: string;
  disabled: boolean;
  onChoose: (answer: MeasuringImpactAnswer) => void;
}

/** The size at which the longest word, "Completely", fits under its face; too small where members read large letters. */
const useLabelSize = () => {
  const { width, fontScale } = useWindowDimensions();
  const { fontFamily, textSpacing } = useAccessibility();
  // The paddings of `place` and `question`, each on two sides, come off the width; a fifth of the
  // rest, less 4 for the gap, is one column.
  const column = (Math.min(width, styles.place.maxWidth) - 4 * variables.spacingDefault) / 5 - 4;
  const letterWidth = fontFamily === fontDyslexia ? 0.75 : 0.52;
  // Ten letters share the column, each with its own spacing. A column of 60 without extra spacing
  // at scale 1 gives 60 / 10 / 0.52, about 11.5, but 8 with the dyslexia font, which is under 10
  // and turns the scale into a list.
  return Math.min(variables.fontSizeSmall, (column / 10 - textSpacing) / letterWidth / Math.min(fontScale, 1.5));
};

/** Five faces, from doubtful to sure. Where the server has no answer, the place stays empty. */
export function ConfidenceScale({ question, chosen, chosenColor, disabled, onChoose }: Props) {
  const color = useColor();
  const fontSize = useLabelSize();
  const isList = fontSize < 10;
  return (
    <View role="radiogroup" aria-label={question.question} style={isList ? styles.answerList : styles.answers}>
      {places.map((place) => {
        const answer = question.answers.find(({ answerSequence }) => answerSequence === place);
        if (!answer) return <View key={place} style={styles.answer} />;
        // Ids are compared because `chosen` is a copy that the pager made to add the `questionId`,
        // not the same object.
        const isChosen = answer.answerId === chosen?.answerId;
        return (
          <ButtonCustom
            key={place}
            role="radio"
            aria-checked={isChosen}
            aria-label={answer.answer}
            disabled={disabled}
            onPress={() => onChoose(answer)}
            buttonStyle={isList ? styles.answerRow : styles.answer}
          >
            <View
              style={[
                styles.face,
                isList && styles.smallFace,
                { backgroundColor: isChosen ? chosenColor : color.cardQuestion },
              ]}
            >
              <Image source={pictures[answer.answerImage]} style={styles.picture} />
            </View>
            <TextCustom style={isList ? styles.answerRowText : [styles.answerText, { fontSize }]}>
              {answer.answer}
            </TextCustom>
          </ButtonCustom>
        );
      })}
    </View>
  );
}
