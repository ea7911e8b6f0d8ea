import { createContext, type PropsWithChildren, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';

import { colorsByTheme, type ThemeName } from './colors';
import { type FontSet, fontFamily } from './fonts';
import { variables } from './variables';

/** What every text needs to know of the member's settings. */
interface Settings {
  themeName: ThemeName;
  fontFamily: FontSet;
  /** Letter spacing. */
  textSpacing: number;
  /** Whatever can be pressed stands out. */
  isHighlightLinks: boolean;
}

/** The settings, and the styles that all texts share: made once, they cost a long list next to nothing. */
const themeOf = (settings: Settings) => {
  const { themeName, textSpacing, fontFamily } = settings;
  return {
    ...settings,
    textStyles: StyleSheet.create({
      text: {
        color: colorsByTheme[themeName].textColor,
        fontSize: variables.fontSizeNormal,
        letterSpacing: textSpacing,
      },
      fontLight: { fontFamily: fontFamily.fontLight },
      fontRegular: { fontFamily: fontFamily.fontRegular },
      fontMedium: { fontFamily: fontFamily.fontMedium },
      fontBold: { fontFamily: fontFamily.fontBold },
      fontItalic: { fontFamily: fontFamily.fontItalic },
    }),
  };
};

export const ThemeContext = createContext(
  themeOf({ themeName: 'default', fontFamily, textSpacing: 0, isHighlightLinks: false }),
);

/** Draws the whole application in settings that are not chosen yet; nothing ends the preview. */
export const PreviewContext = createContext<(settings?: Settings) => void>(() => undefined);

/** Reads the member's settings once for everything below it. */
export function AccessibilityProvider({ children }: PropsWithChildren) {
  const { fontFamily, textSpacing, isHighlightLinks } = useAppSelector((state) => state.accessibilitySetting);
  // What the device has kept may be anything.
  const themeName = useAppSelector(({ theme }) => (theme.theme === 'darkTheme' ? 'darkTheme' : 'default'));
  const [preview, setPreview] = useState<Settings>();
  return (
    <PreviewContext value={setPreview}>
      <ThemeContext value={themeOf(preview ?? { themeName, fontFamily, textSpacing, isHighlightLinks })}>
        {children}
      </ThemeContext>
    </PreviewContext>
  );
}
