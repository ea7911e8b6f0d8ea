/*
 * Shows one question with its options and a continue button. It keeps no state of its own: the
 * chosen texts and the free text come in through `answers`, and each change goes out through
 * `answer` as a complete new object that the parent has to store and pass back. Options are told
 * apart by their text alone, so two options of one question must not share the same text.
 */
import { View } from 'react-native';

import { t } from '@/core/texts/translate';
import { CheckBoxCustom } from '@/ui/inputs/CheckBoxCustom';
import { InputCustom } from '@/ui/inputs/InputCustom';
import { InputPicker } from '@/ui/inputs/InputPicker';
import { TextCustom } from '@/ui/text/TextCustom';
import { signInFont } from '@/ui/theme/fonts';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { ContinueButton } from '../login/ContinueButton';
import type { SignUpQuestion } from './signUpTypes';
import type { Answers } from './useFennicSignUp';

interface Props {
  question: SignUpQuestion;
  /** Several answers may be true at once. */
  isMultiple: boolean;
  answers: Answers;
  /**
   * Takes the whole of the answers, not a difference: a caller that changes one part must pass the
   * other along.
   */
  answer: (answers: Answers) => void;
  isLast: boolean;
  goOn: () => void;
}

/** A question that a new member answers before the account is made. */
export function SignUpQuestionStep({ question, isMultiple, answers, answer, isLast, goOn }: Props) {
  const color = useColor('default');
  const { chosen, other } = answers;
  const options = question.formQuestionValidAnswers;
  // Stays false for the single picker, even if its chosen option is marked `isOther`, so no free
  // text is asked for there. When true, the button waits for more than blanks: two spaces trim to
  // nothing and keep it disabled.
  const asksOther =
    isMultiple && options.some(({ isOther, questionValidAnswer }) => isOther && chosen.includes(questionValidAnswer));
  // Unticking removes by text: ['A', 'B'] without 'A' gives ['B']. `other` is passed on unchanged,
  // so words typed before are still there when their option is unticked and ticked again.
  const toggle = (text: string, isChosen: boolean) =>
    answer({ other, chosen: isChosen ? [...chosen, text] : chosen.filter((one) => one !== text) });

  return (
    <>
      <TextCustom
        role="heading"
        font="fontMedium"
        fontFamilyCustom={signInFont}
        style={{ color: color.gray1, fontSize: variables.fontSizeMedium }}
      >
        {question.question}
      </TextCustom>
      {isMultiple ? (
        <View style={{ gap: variables.spacingSmall }}>
          {options.map(({ questionValidAnswer: text }) => (
            <CheckBoxCustom
              key={text}
              title={text}
              checked={chosen.includes(text)}
              onPress={(isChosen) => toggle(text, isChosen)}
              isForceThemeDefault
            />
          ))}
        </View>
      ) : (
        <InputPicker
          aria-label={question.question}
          items={options.map(({ questionValidAnswer: text }) => ({ label: text, value: text }))}
          value={chosen[0]}
          onChangeValuePicker={(text) => answer({ other: '', chosen: text ? [text] : [] })}
          isForceDefaultTheme
        />
      )}
      {asksOther && (
        <InputCustom
          placeholder={t('GLOBAL.OTHER')}
          value={other}
          onChangeText={(text) => answer({ chosen, other: text })}
          maxLength={100}
          isForceDefaultTheme
        />
      )}
      <ContinueButton
        title={isLast ? t('PRIVATE_POLICY.COMPLETE_SIGN_UP') : undefined}
        disabled={!chosen.length || (asksOther && !other.trim())}
        onPress={goOn}
      />
    </>
  );
}
