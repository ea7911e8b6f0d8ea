/*
 * Puts a guard and a tracker between a `Pressable` and the caller's `onPress`: a press must first
 * count, is then reported, and only then acts. The touch area and the Space handler are spread
 * before the caller's own props, which can therefore replace them, while `press` and the style
 * function come after and stay in force. The highlight worked out from the props reaches
 * everything inside through context.
 */
import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useTouchArea } from '@/platform/touchArea';
import { HighlightContext, useHighlight } from '@/ui/theme/highlight';
import { variables } from '@/ui/theme/variables';

import { onKeys } from './onKeys';
import { type TrackedEvent, trackPress } from './trackPress';
import { type PressLimits, usePressGuard } from './usePressGuard';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children'>, PressLimits {
  /** Yellow on black; by itself every control is, for members who asked for it. */
  isHighlightLinks?: boolean;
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
  isHighlightLinks,
  onPress,
  ...rest
}: TouchableProps & TrackedEvent) {
  const highlight = useHighlight({ isHighlightLinks, onPress, ...rest });
  const touchArea = useTouchArea();
  const counts = usePressGuard({ disableSubmit, maxSubmitCount, delaySubmit });
  const press = (event: GestureResponderEvent) => {
    // Asked exactly once for a press, because each call moves the guard's counter. A refused press
    // is neither tracked nor acted on.
    if (!counts()) return;
    trackPress({ eventAction, eventCategory, eventParam });
    onPress?.(event);
  };
  return (
    <HighlightContext value={highlight}>
      <Pressable
        role="button"
        {...touchArea}
        {...(rest.role && rest.role !== 'button' && onKeys([' ', press]))}
        {...rest}
        onPress={press}
        style={({ pressed }) => [style, pressed && { opacity: variables.activeOpacity }]}
      />
    </HighlightContext>
  );
}
