/*
 * Draws the options of a scale as numbered buttons with their texts below. The numbers come from
 * the place in the list, not from the options, so the order of the options is what gives them
 * meaning. A press hands over the option itself, and the caller's chosen option decides which
 * button has a ring.
 */
import { View } from 'react-native';

import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import { styles } from './questionCardStyles';
import { cardQuestionPollScaleColor } from './questionCardTables';
import type { AnswerOption } from './questionCardTypes';

interface Props {
  options: AnswerOption[];
  chosen?: AnswerOption;
  onPress: (option: AnswerOption) => void;
}

/** A row of numbers, from the least to the most. */
export function ScaleList({ options, chosen, onPress }: Props) {
  const color = useColor();
  // An option beyond the end of the colour table takes the first colour.
  return (
    <View style={styles.scale}>
      {options.map((option, index) => {
        const isChosen = option.answerId === chosen?.answerId;
        // The shadow listed first lies on top: 2 pixels in the card's colour cover the inner half
        // of the 4 pixel ring, which leaves a gap between number and ring.
        const ring = `0 0 0 2px ${color.cardQuestionFormBg}, 0 0 0 4px ${color.cardQuestionCheckRadio}`;
        // The button's label already holds the number and the text, so the text below is hidden
        // from screen readers and not read twice.
        return (
          <View key={option.answerId} style={styles.point}>
            <View style={[styles.line, { backgroundColor: color.grey4 }]} />
            <ButtonCustom
              aria-label={`${index + 1} ${option.questionAnswer}`}
              aria-selected={isChosen}
              onPress={() => onPress(option)}
              buttonStyle={[
                styles.number,
                { backgroundColor: cardQuestionPollScaleColor[index] ?? cardQuestionPollScaleColor[0] },
                isChosen && { boxShadow: ring },
              ]}
            >
              <TextCustom font="fontMedium" style={[styles.percent, { color: color.white }]}>
                {String(index + 1)}
              </TextCustom>
            </ButtonCustom>
            <TextCustom aria-hidden style={styles.pointLabel}>
              {option.questionAnswer}
            </TextCustom>
          </View>
        );
      })}
    </View>
  );
}
