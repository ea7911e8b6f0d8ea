/*
 * Asks for a display name and finishes the sign-up with it. The request collected so far comes in
 * as a prop and goes to useFinishSignUp, while the form adds only the name. Wording differs by
 * edition, but the field, its rule and its submission are the same in all of them.
 */
import { StyleSheet, View } from 'react-native';

import { functionByProject } from '@/core/config/editions';
import { t } from '@/core/texts/translate';
import { keyboardNoEmoji } from '@/core/utils/keyboardNoEmoji';
import { regex } from '@/core/utils/regex';
import { useForm } from '@/ui/hooks/useForm';
import { InputCustom } from '@/ui/inputs/InputCustom';
import { TextCustom } from '@/ui/text/TextCustom';
import { signInFont } from '@/ui/theme/fonts';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { ContinueButton } from '../login/ContinueButton';
import type { SignUpRequest } from './signUpTypes';
import { useFinishSignUp } from './useFinishSignUp';

/**
 * Serves as the visible label in the base edition, as the accessible name in every edition and as
 * the field's name in messages.
 */
const field = t('PRIVATE_POLICY.DISPLAY_NAME');

/**
 * Gives a text or false: an empty name is told that it is required, one that fails the pattern
 * gets the text about allowed characters, and one that fits gives false. Emptiness comes first, so
 * the pattern is not tried on an empty name.
 */
const validate = ({ displayName }: { displayName: string }) => ({
  displayName: displayName
    ? !regex.userName.test(displayName) && t('VALIDATION.ONLY_TEXT_NUM', { field: field.toLowerCase() })
    : t('VALIDATION.REQUIRED_WITH_ICON', { field }),
});

/**
 * Chosen once, when the module loads. A text left empty takes its paragraph off the page.
 */
const texts = functionByProject({
  base: {
    heading: t('PRIVATE_POLICY.LAST_STEP'),
    text: t('PRIVATE_POLICY.WE_JUST'),
    label: field,
    placeholder: '',
    button: t('PRIVATE_POLICY.COMPLETE_SIGN_UP'),
  },
  FENNIC: {
    heading: t('PRIVATE_POLICY.ADD_DISPLAY_NAME'),
    text: '',
    label: '',
    placeholder: t('PRIVATE_POLICY.ENTER_DISPLAY_NAME'),
    button: t('PRIVATE_POLICY.COMPLETE_SIGN_UP!'),
  },
});

/** The form for the name that other members see. */
export function DisplayNameStep({ request }: { request: SignUpRequest }) {
  // The default palette is asked for by name, in step with isForceDefaultTheme on the input, so
  // texts and field match.
  const color = useColor('default');
  const finish = useFinishSignUp(request);
  // A name that the request already carries is filled in for the member to keep or change.
  const form = useForm({
    initial: { displayName: request.payload.displayName ?? '' },
    validate,
    // The keyboard's submit key gets here as well as the button, so the disabled button is not the
    // only gate and the validator has to hold by itself.
    onSubmit: ({ displayName }) => finish(displayName),
  });
  return (
    <>
      <TextCustom
        role="heading"
        font="fontBold"
        fontFamilyCustom={signInFont}
        style={[styles.heading, { color: color.blackMirage }]}
      >
        {texts.heading}
      </TextCustom>
      {texts.text ? (
        <TextCustom fontFamilyCustom={signInFont} style={[styles.text, { color: color.dark }]}>
          {texts.text}
        </TextCustom>
      ) : null}
      <View>
        <InputCustom
          {...form.field('displayName')}
          aria-label={field}
          label={texts.label}
          placeholder={texts.placeholder}
          keyboardType={keyboardNoEmoji}
          autoCapitalize="none"
          textContentType="nickname"
          maxLength={45}
          onSubmitEditing={form.submit}
          fontFamilyCustom={signInFont}
          isForceDefaultTheme
        />
        <TextCustom fontFamilyCustom={signInFont} style={[styles.note, { color: color.gray1 }]}>
          {t('PRIVATE_POLICY.THIS_IS_WHAT')}
        </TextCustom>
      </View>
      <ContinueButton title={texts.button} disabled={!form.isValid} onPress={form.submit} />
    </>
  );
}

/**
 * Sizes build on the theme's variables, so a change there moves these texts along.
 */
const styles = StyleSheet.create({
  heading: { fontSize: variables.fontSizeLarge, textAlign: 'center' },
  text: { fontSize: variables.fontSizeNormal + 3, textAlign: 'center' },
  note: { marginTop: 5, fontSize: variables.fontSizeSmall },
});
