import { useRef } from 'react';
import type { View } from 'react-native';

import { useMount } from '@/ui/hooks/useMount';

/** The keyboard goes there too: the next Tab reaches the element's first control. */
export const useTakeFocus: typeof import('./takeFocus').useTakeFocus = () => {
  const ref = useRef<View>(null);
  useMount(() => ref.current?.focus());
  return { ref, tabIndex: -1 };
};
