import { View } from 'react-native';

import { QuestionCardButton } from './QuestionCardButton';
import { styles } from './questionCardStyles';
import type { AnswerOption } from './questionCardTypes';

/** The longest of the usual titles breaks where it reads best. */
const titleOf = ({ questionAnswer }: AnswerOption) =>
  questionAnswer.replace(/^Go to the Community Chat$/, 'Go to the\nCommunity Chat');

interface Props {
  options: AnswerOption[];
  onPress: (option: AnswerOption) => void;
}

/** The answers to a reminder: two beside each other, more one below the other. */
export const ButtonList = ({ options, onPress }: Props) => (
  <View style={options.length > 2 ? styles.answers : styles.buttons}>
    {options.map((option) => (
      <QuestionCardButton
        key={option.answerId}
        title={titleOf(option)}
        aria-label={option.questionAnswer}
        onPress={() => onPress(option)}
        buttonStyle={styles.wide}
      />
    ))}
  </View>
);
