/*
 * Draws a popover's content and its arrow where placeBubble puts them, given the anchor, the
 * window and the bubble's own size. That size is known only after a layout, so the first render
 * uses zeros and is transparent; `onLayout` then stores the real size, and the next render moves
 * both into place. A later change of size goes the same way.
 */
import { type PropsWithChildren, useState } from 'react';
import {
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { useTakeFocus } from '@/platform/takeFocus';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { placeBubble } from './placeBubble';

export interface BubbleProps extends PropsWithChildren {
  label?: string;
  role?: 'dialog' | 'menu';
  /** Where the bubble goes when there is room; else it goes to the opposite side. */
  placement?: 'bottom' | 'left';
  /** Its `backgroundColor` is the arrow's, too. */
  bubbleStyle?: StyleProp<ViewStyle>;
}

/** The content of a popover, with an arrow that points at the anchor. */
export function Bubble({
  label,
  role = 'dialog',
  anchor,
  placement = 'bottom',
  bubbleStyle,
  children,
}: BubbleProps & { anchor: LayoutRectangle }) {
  const color = useColor();
  const window = useWindowDimensions();
  const focus = useTakeFocus();
  // A width of 0 stands for "not measured yet". The bubble must be rendered even then, since its
  // layout is what brings the size.
  const [size, setSize] = useState({ width: 0, height: 0 });
  const { left, top, tip } = placeBubble(anchor, size, window, placement);
  // Flattened into one object so that the arrow can read the final background; `bubbleStyle` comes
  // last and wins over the theme's colour.
  const ground = StyleSheet.flatten([{ backgroundColor: color.boxHeaderBackground }, bubbleStyle]);
  return (
    <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, !size.width && styles.unmeasured]}>
      <View
        style={[
          styles.arrow,
          { left: tip.x - arrow / 2, top: tip.y - arrow / 2, backgroundColor: ground.backgroundColor },
        ]}
      />
      <View
        {...focus}
        role={role}
        aria-label={label}
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        style={[styles.bubble, ground, { left, top, maxWidth: window.width - 16 }]}
      >
        {children}
      </View>
    </View>
  );
}

/**
 * The side of a square that is turned by 45 degrees to make the arrow. Half of it is taken off so
 * that its centre lies on the tip: a tip at x = 100 gives left = 93. The bubble is drawn after it
 * and covers the part that they share.
 */
const arrow = 14;

const styles = StyleSheet.create({
  unmeasured: { opacity: 0 },
  arrow: { ...variables.defaultShadow, position: 'absolute', width: arrow, height: arrow, transform: 'rotate(45deg)' },
  bubble: {
    ...variables.defaultShadow,
    position: 'absolute',
    padding: variables.spacingSmall,
    borderRadius: variables.borderRadius,
  },
});
