import { StatusBar, type StatusBarProps } from 'react-native';

import { isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { useAppSelector } from '@/core/store/hooks';
import { device } from '@/platform/device';
import { useAccessibility } from '@/ui/theme/accessibilitySetting';

interface Props extends StatusBarProps {
  /** The signed-out screen below it is dark. */
  isLight?: boolean;
}

const hasDarkText = isGetProjectConfig(flags.projectStatusBarDark);

/** The phone's status bar over our screens; a phone on its side needs the room. */
export function AppStatusBar({ isLight, ...rest }: Props) {
  const isSignedIn = useAppSelector((state) => !!state.login.key);
  const isPortrait = useAppSelector((state) => state.app.orientation === 'PORTRAIT');
  const isDarkTheme = useAccessibility().themeName === 'darkTheme';
  const isDark = hasDarkText || (!isSignedIn && !isLight);
  return (
    <StatusBar
      barStyle={isDark && !(isSignedIn && isDarkTheme) ? 'dark-content' : 'light-content'}
      hidden={!device.isTablet && !isPortrait}
      {...rest}
    />
  );
}
