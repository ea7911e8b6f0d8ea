/*
 * Draws the options of a poll as radio buttons or checkboxes and keeps no state of its own. The
 * chosen entries come from the parent, and each press or change of text hands a whole new list
 * back through onChange. An entry is an option that may also carry the member's words in
 * otherValue; entries and options are matched by answerId, not by identity.
 */
import { View } from 'react-native';

import { t } from '@/core/texts/translate';
import { keyboardNoEmoji } from '@/core/utils/keyboardNoEmoji';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { useIconColors } from '@/ui/icons/useIconColors';
import { InputCustom } from '@/ui/inputs/InputCustom';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import type { FeedQuestion } from '../newsFeed/newsFeedTypes';
import { styles } from './questionCardStyles';
import type { AnswerOption } from './questionCardTypes';

interface Props {
  question: FeedQuestion;
  chosen: AnswerOption[];
  onChange: (chosen: AnswerOption[]) => void;
}

/** The answers of a poll, of which the member chooses one or, if the question allows it, several. */
export function AnswerList({ question: { question, answer: options, multiSelect }, chosen, onChange }: Props) {
  /** In a single choice all options for own words are one. */
  const isSame = (a: AnswerOption, b: AnswerOption) =>
    a.answerId === b.answerId || (!multiSelect && a.other && b.other);
  const entryOf = (option: AnswerOption) => chosen.find((entry) => isSame(entry, option));

  // In a single choice the new list holds just the pressed option, so a second press on it does
  // not take it back. The old entry is spread first and the option over it: id and text come from
  // the option, while otherValue stays unless the option brings one.
  const press = (pressed: AnswerOption) => {
    // Words that are written already stay.
    if (!multiSelect) return onChange([{ ...entryOf(pressed), ...pressed }]);
    // An exclusive or: the pressed option flips and the others keep their state. With A and C
    // chosen, a press on B gives A, B and C; a press on C leaves A.
    const isChosen = (option: AnswerOption) => !!entryOf(option) !== (option === pressed);
    // Filtering the options, not the chosen entries, keeps the order of the question whatever the
    // order of the presses. Taking the existing entry where there is one keeps its words; an
    // option that is taken off loses them.
    onChange(options.filter(isChosen).map((option) => entryOf(option) ?? option));
  };
  // The words go into a new entry, so the option that came with the question stays unchanged.
  const write = (option: AnswerOption, otherValue: string) =>
    onChange(chosen.map((entry) => (isSame(entry, option) ? { ...entry, otherValue } : entry)));

  return (
    <View role={multiSelect ? 'group' : 'radiogroup'} aria-label={question} style={styles.answers}>
      {options.map((option) => {
        const entry = entryOf(option);
        return (
          <View key={option.answerId}>
            <AnswerRow
              role={multiSelect ? 'checkbox' : 'radio'}
              title={option.questionAnswer}
              isChosen={!!entry}
              onPress={() => press(option)}
            />
            {entry && option.other && (
              <InputCustom
                aria-label={`${t('GLOBAL.INPUT')} ${option.questionAnswer}`}
                keyboardType={keyboardNoEmoji}
                value={entry.otherValue ?? ''}
                onChangeText={(text) => write(option, text)}
              />
            )}
          </View>
        );
      })}
    </View>
  );
}

interface RowProps {
  role: 'radio' | 'checkbox';
  title: string;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Colours, font, aria-checked and the mark all follow isChosen, so what is seen and what a screen
 * reader says agree.
 */
export function AnswerRow({ role, title, isChosen, onPress }: RowProps) {
  const color = useColor();
  // An unchosen row has a border in the colour of its own ground, which hides the border without
  // removing it.
  const look = isChosen
    ? {
        backgroundColor: color.cardQuestionChecked,
        borderColor: color.buttonSecondary,
        // The border alone hardly shows in the editions whose colour is yellow.
        boxShadow: `0 0 0 1px ${color.cardQuestionCheckRadio}`,
      }
    : { backgroundColor: color.cardQuestion, borderColor: color.cardQuestion };
  return (
    <ButtonCustom
      role={role}
      aria-checked={isChosen}
      aria-label={title}
      onPress={onPress}
      buttonStyle={[styles.answer, look]}
    >
      <TextCustom
        font={isChosen ? 'fontMedium' : 'fontRegular'}
        style={[styles.answerText, { color: isChosen ? color.cardQuestionCheckTitle : color.checkBoxListTitle }]}
      >
        {title}
      </TextCustom>
      <Mark isChosen={isChosen} />
    </ButtonCustom>
  );
}

/**
 * Ring and dot take the colour that useIconColors gives back for the wanted one, not the wanted
 * one itself.
 */
function Mark({ isChosen }: { isChosen: boolean }) {
  const own = useColor();
  const { color } = useIconColors(isChosen ? own.cardQuestionCheckRadio : own.cardQuestionTextRadioUnSelect);
  return (
    <View style={[styles.mark, { borderColor: color }]}>
      {isChosen && <View style={[styles.dot, { backgroundColor: color }]} />}
    </View>
  );
}
