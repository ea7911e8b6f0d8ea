/*
 * Puts a drawing and a heading into `HeaderCard` and closes through the store: the close button
 * dispatches `closeResetPass`. Of its props only `containerStyle` is read.
 */
import { StyleSheet, View } from 'react-native';

import { closeResetPass } from '@/auth/password/passwordActions';
import { useAppDispatch } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { Drawing } from '@/ui/icons/Drawing';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { type ClosableCardProps, HeaderCard } from './HeaderCard';

/** Greets a member who has just chosen a new password. */
export function ResetPasswordWelcomeCard({ containerStyle }: ClosableCardProps) {
  const color = useColor();
  const dispatch = useAppDispatch();
  // The heading ignores the system font size, so it keeps its proportion to the drawing, whose
  // size is fixed.
  return (
    <HeaderCard containerStyle={containerStyle} onClose={() => dispatch(closeResetPass())}>
      <View style={styles.hand}>
        <Drawing name="hand" width={86} height={90} color={color.greenHalfBaked} />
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

/**
 * The hand is out of the flow and sticks out by 12 and 10, so the title needs its own top margin
 * to make room for it.
 */
const styles = StyleSheet.create({
  hand: { position: 'absolute', top: -12, left: -10 },
  title: { marginTop: 52, fontSize: variables.fontSizeLarge, textAlign: 'center' },
});
