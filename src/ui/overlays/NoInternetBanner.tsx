/*
 * Shows a bar with a short text and a close button at the top of the screen while the store
 * reports no connection. Whether there is a connection comes from the store, but the closing is
 * known to this component alone. Either of them is enough to draw nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppSelector } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { Icon } from '@/ui/icons/Icon';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

/** Lies over every screen while the device is offline. Who has closed it knows, and is not told again. */
export function NoInternetBanner() {
  const color = useColor();
  const { top } = useSafeAreaInsets();
  const isConnected = useAppSelector((state) => state.network.isConnected);
  // Nothing sets this back to false, so once closed the bar stays away when the connection returns
  // and drops again, until the component is mounted anew.
  const [isClosed, setClosed] = useState(false);
  if (isConnected || isClosed) return null;
  return (
    <View role="alert" style={[styles.bar, { paddingTop: top, backgroundColor: color.offlineBarBg }]}>
      <Icon name="cloud-slash" size={20} color={color.white} />
      <TextCustom font="fontMedium" style={[styles.text, { color: color.white }]}>
        {t('GLOBAL.NO_INTERNET')}
      </TextCustom>
      <ButtonCustom aria-label={t('GLOBAL.CLOSE')} onPress={() => setClosed(true)} buttonStyle={styles.close}>
        <Icon name="ios-close" size={20} color={color.white} />
      </ButtonCustom>
    </View>
  );
}

/**
 * The margins bring a single line of text to the header's height: a line of 21 plus twice
 * (headerHeight - 21) / 2 is headerHeight, and the safe area comes on top as padding. A text that
 * wraps makes the bar taller.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingStart: variables.spacingDefault,
  },
  text: { flexShrink: 1, paddingHorizontal: 10, lineHeight: 21, marginVertical: (variables.headerHeight - 21) / 2 },
  close: { padding: 12 },
});
