/*
 * Draws the frame that the header cards share: the caller's content, centred, and a close button
 * in the top right corner. It keeps no open or closed state, so a press only calls `onClose` and
 * the owner has to stop rendering the card.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { t } from '@/core/texts/translate';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { Icon } from '@/ui/icons/Icon';
import { CardContainer } from '@/ui/layout/CardContainer';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

export interface ClosableCardProps {
  onClose: () => void;
  /**
   * Comes after the card's own style in the list, so it wins where both set a value.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A card above the articles, which the member can close. */
export function HeaderCard({ onClose, containerStyle, children }: PropsWithChildren<ClosableCardProps>) {
  const color = useColor();
  return (
    <CardContainer style={[styles.card, containerStyle]}>
      {children}
      <ButtonCustom aria-label={t('GLOBAL.CLOSE')} onPress={onClose} buttonStyle={styles.close}>
        <Icon name="x-circle-fill" size={28} color={color.cardResetPassCloseIcon} />
      </ButtonCustom>
    </CardContainer>
  );
}

/**
 * The close button is out of the flow and takes no room from the content.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 6, paddingVertical: variables.spacingDefault, paddingHorizontal: 10 },
  close: { position: 'absolute', top: 8, right: 8, borderRadius: 14 },
});
