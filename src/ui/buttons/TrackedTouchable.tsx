import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useTouchArea } from '@/platform/touchArea';
import { InsideButton } from '@/ui/text/TextCustom';
import { useAccessibility } from '@/ui/theme/accessibilitySetting';
import { variables } from '@/ui/theme/variables';

import { pressByKey } from './pressByKey';
import { type TrackedEvent, trackPress } from './trackPress';
import { type PressLimits, usePressGuard } from './usePressGuard';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children'>, PressLimits {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What can be pressed as a whole: a card, a picture, a row. */
export function TrackedTouchable({
  style,
  disableSubmit,
  maxSubmitCount,
  delaySubmit,
  eventAction,
  eventCategory,
  eventParam,
  onPress,
  ...rest
}: TouchableProps & TrackedEvent) {
  const { isHighlightLinks } = useAccessibility();
  const touchArea = useTouchArea();
  const counts = usePressGuard({ disableSubmit, maxSubmitCount, delaySubmit });
  const press = (event: GestureResponderEvent) => {
    if (!counts()) return;
    trackPress({ eventAction, eventCategory, eventParam });
    onPress?.(event);
  };
  return (
    <InsideButton value={isHighlightLinks}>
      <Pressable
        role="button"
        {...touchArea}
        {...(rest.role && rest.role !== 'button' && pressByKey(' ', press))}
        {...rest}
        onPress={press}
        style={({ pressed }) => [style, pressed && { opacity: variables.activeOpacity }]}
      />
    </InsideButton>
  );
}
