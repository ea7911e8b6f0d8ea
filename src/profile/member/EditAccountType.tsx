/*
 * Shows the first question in the store's `accountType` as a group of radio buttons, with a text
 * input when "Other" is selected and the edition allows free words. `useSelection` joins the
 * answer until now with what the member has picked and typed, and its result steers the look of
 * the buttons, the input and the save button. Loading the question and sending the answer are left
 * to the parent, which gets the text through `onSave`.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { functionByProject, isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { useAppSelector } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { InputCustom } from '@/ui/inputs/InputCustom';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import { choiceLook, styles } from './editAccountTypeStyles';

/** The choice of all whose own answer is not in the list. */
const other = 'Other';
/**
 * Without free words "Other" is a choice like the rest: no input appears and the word itself is
 * saved.
 */
const hasFreeText = isGetProjectConfig(flags.projectEditAccountTypeOther);

/** Most editions draw all choices as chosen until the member picks one. */
const isSelectedType = functionByProject<(selection: string, choice: string) => boolean>({
  // This concerns the look alone: with nothing selected, `aria-checked` is still false for each
  // choice.
  base: (selection, choice) => !selection || choice === selection,
  serith: (selection, choice) => choice === selection,
});

/** Until the member picks one, the answer until now decides, as soon as the choices are there. */
const useSelection = (userType: string, choices: string[]) => {
  // Undefined means that nothing was picked yet. The selection is then worked out anew at each
  // render, so it follows when the choices arrive after the first one.
  const [picked, pick] = useState<string>();
  // An answer that is not in the list is taken for free words: with the choices "Artist" and
  // "Other", the answer "Gardener" selects "Other" and puts "Gardener" in the input. No answer
  // counts as listed, so that "Other" is not selected for a member who has said nothing.
  const isListed = !userType || choices.includes(userType);
  // Undefined until the member types. A cleared input is an empty string, which `??` keeps; with
  // `||` the old answer would jump back in.
  const [words, setWords] = useState<string>();
  const known = isListed ? userType : other;
  return {
    selection: picked ?? (choices.length ? known : ''),
    pick,
    words: words ?? (isListed ? '' : userType),
    setWords,
  };
};

interface Props {
  /** The answer until now. */
  userType?: string;
  /**
   * The answer is the chosen name or the trimmed free words; the id is -1 when the store holds no
   * question.
   */
  onSave: (answer: string, questionId: number) => void;
}

/** Asks which type of member this is. */
export function EditAccountType({ userType = '', onSave }: Props) {
  const color = useColor();
  const { accountType, isLoading } = useAppSelector((state) => state.myProfileReducer);
  const [asked] = accountType;
  // With no question in the store the list is empty, which also keeps `useSelection` from taking a
  // listed answer for free words too early.
  const choices = asked?.questionValidAnswers.map(({ questionValidAnswer }) => questionValidAnswer) ?? [];
  const { selection, pick, words, setWords } = useSelection(userType, choices);
  const isFree = hasFreeText && selection === other;

  return (
    <>
      <TextCustom
        role="heading"
        font="fontMedium"
        style={[styles.heading, { color: color.userTypeText, backgroundColor: color.userTypeBGLabel }]}
      >
        {t('MY_PROFILE.CHOOSE_ACCOUNT_TYPE')}
      </TextCustom>
      <View role="radiogroup" aria-label={t('MY_PROFILE.CHOOSE_ACCOUNT_TYPE_TITLE')} style={styles.question}>
        <TextCustom style={[styles.title, { color: color.userTypeLabel }]}>
          {t('MY_PROFILE.CHOOSE_ACCOUNT_TYPE_TITLE')}
        </TextCustom>
        {!isLoading &&
          choices.map((choice) => (
            <ButtonCustom
              key={choice}
              role="radio"
              aria-checked={choice === selection}
              title={choice}
              onPress={() => pick(choice)}
              {...choiceLook(color, isSelectedType(selection, choice))}
            />
          ))}
        {isFree && <InputCustom label={t('MY_PROFILE.TYPE_YOUR_ANSWER')} value={words} onChangeText={setWords} />}
        {selection !== '' && (
          <ButtonCustom
            secondary
            title={t('GLOBAL.SAVE_ANSWER')}
            disabled={isFree && !words.trim()}
            onPress={() => onSave(isFree ? words.trim() : selection, asked?.question.questionId ?? -1)}
            buttonStyle={styles.save}
          />
        )}
      </View>
    </>
  );
}
