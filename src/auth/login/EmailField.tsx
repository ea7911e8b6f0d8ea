import { t } from '@/core/texts/translate';
import { InputCustom, type InputProps } from '@/ui/inputs/InputCustom';
import { signInFont } from '@/ui/theme/fonts';

/** The field for an e-mail address on the signed-out pages. */
export const EmailField = ({ onChangeText, ...rest }: Partial<InputProps>) => (
  <InputCustom
    label={t('LOGIN.EMAIL')}
    placeholder={t('LOGIN.PLACEHOLDER_EMAIL')}
    keyboardType="email-address"
    autoCapitalize="none"
    autoCorrect={false}
    textContentType="emailAddress"
    maxLength={100}
    fontFamilyCustom={signInFont}
    isForceDefaultTheme
    // Keyboards add a blank to what they complete.
    onChangeText={(text) => onChangeText?.(text.trim())}
    {...rest}
  />
);
