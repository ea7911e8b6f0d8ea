import { Platform } from 'react-native';

/** A keyboard that offers no emoji. */
export const keyboardNoEmoji = Platform.select({ ios: 'ascii-capable', android: 'visible-password' } as const);
