import { useState } from 'react';
import type { Insets, LayoutChangeEvent } from 'react-native';

const smallest = 44;

/** Widens the touch area of a control that is drawn smaller than a finger, and of no other: it would take from them. */
export const useTouchArea = () => {
  const [hitSlop, setHitSlop] = useState<Insets>();
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const x = Math.max(0, (smallest - layout.width) / 2);
    const y = Math.max(0, (smallest - layout.height) / 2);
    if (x || y) setHitSlop({ left: x, right: x, top: y, bottom: y });
  };
  return { hitSlop, onLayout };
};
