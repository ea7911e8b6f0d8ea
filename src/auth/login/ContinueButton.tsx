/*
 * Gives the shared button the look of the signed-out pages, in the colours of the default theme.
 * The colours apply only while it is enabled, so a disabled button keeps the look of ButtonCustom.
 * The rest is spread last, so a caller's buttonStyle replaces the one here instead of adding to
 * it.
 */
import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/translate';
import { ButtonCustom, type ButtonProps } from '@/ui/buttons/ButtonCustom';
import { signInFont } from '@/ui/theme/fonts';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

/** Leads to the next step of a signed-out page. */
export function ContinueButton({ title = t('GLOBAL.CONTINUE'), disabled, ...rest }: ButtonProps) {
  const color = useColor('default');
  return (
    <ButtonCustom
      title={title}
      font="fontBold"
      fontFamilyCustom={signInFont}
      disabled={disabled}
      buttonStyle={[styles.button, !disabled && { backgroundColor: color.buttonSecondary }]}
      titleStyle={!disabled && { color: color.buttonSecondaryText }}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', minWidth: 250, marginTop: 10, borderRadius: variables.borderRadius + 10 },
});
