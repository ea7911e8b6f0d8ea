/*
 * Draws a checkmark that bounces when its count changes and can pulse to ask for a press. The
 * bounce is a single run started through a ref, while the pulse is a loop on a second copy of the
 * icon, laid over the first, that lives as long as it is mounted.
 */
import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, Animated, Platform, StyleSheet, View } from 'react-native';

import { Animate, type AnimateHandle } from '@/ui/animations/Animate';
import { Icon } from '@/ui/icons/Icon';

interface Props {
  size: number;
  color: string;
  /** The member has found it so. */
  isActive: boolean;
  /** Each change makes the icon bounce. */
  count: number;
  /** Asks for a press. */
  isPulsing?: boolean;
}

/** The checkmark of "Useful". */
export function UsefulIcon({ size, color, isActive, count, isPulsing }: Props) {
  const view = useRef<AnimateHandle>(null);
  // Starts with the first count, so that the icon does not bounce when it appears.
  const known = useRef(count);
  useEffect(() => {
    if (count !== known.current) void view.current?.run('bounceBigger', 800);
    known.current = count;
  }, [count]);

  const icon = <Icon name={isActive ? 'check-circle-fill' : 'check-circle'} size={size} color={color} />;
  return (
    <View>
      <Animate ref={view}>{icon}</Animate>
      {isPulsing && <Pulse>{icon}</Pulse>}
    </View>
  );
}

/** Its content grows and fades, again and again, above what it copies. */
function Pulse({ children }: PropsWithChildren) {
  // The function form makes a single value that stays the same through later renders.
  const [at] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const pulse = Animated.loop(
      Animated.timing(at, { toValue: 1, duration: 1700, useNativeDriver: Platform.OS !== 'web' }),
    );
    // The answer about reduced motion may come after the icon is gone; this flag then keeps the
    // loop from starting.
    let isShown = true;
    AccessibilityInfo.isReduceMotionEnabled().then((isCalm) => isShown && !isCalm && pulse.start());
    return () => {
      isShown = false;
      pulse.stop();
    };
  }, [at]);

  // The copy has faded out at 0.76 and stays unseen up to 1, so its jump from double size back to
  // the start does not show. At 0.38 it is half faded and 1.38 times as large.
  const opacity = at.interpolate({ inputRange: [0, 0.76, 1], outputRange: [1, 0, 0] });
  const scale = at.interpolate({ inputRange: [0, 1], outputRange: [1, 2] });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { opacity, transform: [{ scale }] }]}>{children}</Animated.View>
  );
}
