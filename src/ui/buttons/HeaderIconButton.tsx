import { StyleSheet } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { Icon } from '@/ui/icons/Icon';
import { useHighlightLinks } from '@/ui/theme/accessibilitySetting';
import { HighlightContext, highlights } from '@/ui/theme/highlight';
import { useColor } from '@/ui/theme/useColor';

import { ButtonCustom, type ButtonProps } from './ButtonCustom';

interface Props extends Pick<ButtonProps, 'aria-label' | 'accessibilityHint' | 'onPress'> {
  tintColor?: string;
  icon?: string;
}

/** The sign at the left of a header. Without `onPress` it is only drawn, inside the navigator's own back button. */
export function HeaderIconButton({ tintColor, icon = 'md-arrow-round-back', ...button }: Props) {
  const color = useColor();
  const isHighlighted = useHighlightLinks('NAVIGATION_LINK');
  // Going back would lose the answer to a sign-in that is under way.
  const isBusy = useAppSelector((state) => state.login.isLoading);
  const sign = isBusy ? null : (
    <HighlightContext value={isHighlighted ? highlights.plain : undefined}>
      <Icon name={icon} size={24} color={tintColor ?? color.headerTitle} />
    </HighlightContext>
  );
  if (!button.onPress) return sign;
  return (
    <ButtonCustom {...button} disabled={isBusy} buttonStyle={styles.button}>
      {sign}
    </ButtonCustom>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44, marginStart: 5 },
});
