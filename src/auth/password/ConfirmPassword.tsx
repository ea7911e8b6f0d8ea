/*
 * Joins a password field with a list of its rules. The value is judged anew on each render, so the
 * colours follow the typing without any state here. The list only informs: refusing a password is
 * left to the form that owns the value.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { t } from '@/core/texts/translate';
import type { InputProps } from '@/ui/inputs/InputCustom';
import { InputPassword } from '@/ui/inputs/InputPassword';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { minimumPasswordLength, passwordRules } from './passwordRules';

interface Props extends InputProps {
  value: string;
  /** Stands between the field and the rules. */
  children?: ReactNode;
}

/** Takes a new password and shows which rules it still breaks. */
export function ConfirmPassword({ children, ...input }: Props) {
  const color = useColor();
  const { isTooShort, hasNoNumber } = passwordRules(input.value);
  // The required length in the text comes from minimumPasswordLength. The text is also the React
  // key, so two rules need different wording.
  const rules = [
    { text: t('RESET_PASSWORD.N_CHARACTER', { n: minimumPasswordLength }), isBroken: isTooShort },
    { text: t('RESET_PASSWORD.1_NUMBER'), isBroken: hasNoNumber },
  ];
  // The caller's props come after textContentType and can override it; "newPassword" lets iOS
  // suggest a password.
  return (
    <>
      <InputPassword textContentType="newPassword" {...input} />
      {children}
      <View style={{ gap: variables.spacingExSmall }}>
        <TextCustom style={{ color: color.cardErrorTextColor }}>{t('RESET_PASSWORD.PASSWORD_AT_LEAST')}</TextCustom>
        {rules.map(({ text, isBroken }) => (
          <TextCustom key={text} style={{ color: isBroken ? color.textErrorColor : color.cardErrorTextColor }}>
            {'• '.concat(text)}
          </TextCustom>
        ))}
      </View>
    </>
  );
}
