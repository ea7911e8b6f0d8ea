/*
 * Fills the shared card frame with a heading, a line of text and a secondary button that opens the
 * profile editor. All props pass unchanged to `HeaderCard`, so the parent decides what closing
 * means and where the card stands. Pressing the button navigates without calling `onClose`, so the
 * card stays until its parent stops rendering it.
 */
import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/translate';
import { navigate } from '@/navigation/NavigationService';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { type ClosableCardProps, HeaderCard } from './HeaderCard';

/** Asks the member to add a name that others will see. */
export function DisplayNameCard(props: ClosableCardProps) {
  const color = useColor();
  // Both texts stop at two lines, so a long translation is cut off instead of making the card
  // taller.
  return (
    <HeaderCard {...props}>
      <TextCustom
        role="heading"
        font="fontBold"
        numberOfLines={2}
        style={[styles.title, { color: color.cardResetPassTitle }]}
      >
        {t('CARD_DISPLAY_NAME.HELLO_AGAIN')}
      </TextCustom>
      <TextCustom numberOfLines={2} style={[styles.text, { color: color.cardResetPassTitle }]}>
        {t('CARD_DISPLAY_NAME.HAVE_YOU_ADDED')}
      </TextCustom>
      <ButtonCustom
        secondary
        title={t('CARD_DISPLAY_NAME.UPDATE_YOUR_PROFILE')}
        onPress={() => navigate('EditProfileInfo', { hasBorderDisplayName: true })}
        buttonStyle={styles.button}
      />
    </HeaderCard>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: variables.fontSizeLarge, textAlign: 'center' },
  text: { textAlign: 'center' },
  button: { minWidth: 200, marginTop: variables.spacingSmall },
});
