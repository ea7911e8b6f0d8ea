import { createContext, type PropsWithChildren } from 'react';

import { useAppSelector } from '@/core/store/hooks';

import type { ThemeName } from './colors';
import { type FontSet, fontFamily } from './fonts';

/** What every text needs to know of the member's settings. */
interface Theme {
  themeName: ThemeName;
  fontFamily: FontSet;
  /** Letter spacing. */
  textSpacing: number;
  /** Whatever can be pressed stands out. */
  isHighlightLinks: boolean;
}

export const ThemeContext = createContext<Theme>({
  themeName: 'default',
  fontFamily,
  textSpacing: 0,
  isHighlightLinks: false,
});

/** Reads the settings from the store once for all texts below it: a long list has hundreds of them. */
export function AccessibilityProvider({ children }: PropsWithChildren) {
  const { fontFamily, textSpacing, isHighlightLinks } = useAppSelector((state) => state.accessibilitySetting);
  // What the device has kept may be anything.
  const themeName = useAppSelector(({ theme }) => (theme.theme === 'darkTheme' ? 'darkTheme' : 'default'));
  return <ThemeContext value={{ themeName, fontFamily, textSpacing, isHighlightLinks }}>{children}</ThemeContext>;
}
