import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translate';
import { Drawing } from '@/ui/icons/Drawing';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { moderateScale, variables } from '@/ui/theme/variables';

import { type ClosableCardProps, HeaderCard } from './HeaderCard';

/** Greets a member who has just chosen a new password. */
export function ResetPasswordWelcomeCard(props: ClosableCardProps) {
  const color = useColor();
  return (
    <HeaderCard {...props}>
      <View style={styles.hand}>
        <Drawing name="hand" width={moderateScale(60)} height={moderateScale(62)} />
      </View>
      <TextCustom
        role="heading"
        font="fontBold"
        allowFontScaling={false}
        style={[styles.title, { color: color.cardResetPassTitle }]}
      >
        {t('RESET_PASSWORD.WELCOME_BACK')}
      </TextCustom>
    </HeaderCard>
  );
}

const styles = StyleSheet.create({
  hand: { position: 'absolute', top: -10, left: -10 },
  title: { fontSize: variables.fontSizeLarge, textAlign: 'center' },
});
