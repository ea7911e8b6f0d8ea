import { useRef } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

import { useMount } from '@/ui/hooks/useMount';

/** The properties of an element to which the screen reader goes when it appears. */
export const useTakeFocus = () => {
  const ref = useRef<View>(null);
  useMount(() => ref.current && AccessibilityInfo.sendAccessibilityEvent(ref.current, 'focus'));
  return { ref };
};
