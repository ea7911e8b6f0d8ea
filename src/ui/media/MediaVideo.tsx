/*
 * Lays a notice over a video until the player reports that it is ready: a spinner at first, an
 * error text if the status becomes "error". The video stays mounted beneath the notice, because
 * its own reports are what take the notice away.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translate';
import { Video } from '@/platform/Video';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

interface Props {
  uri: string;
  /**
   * Goes to the player unchanged, and undefined is not the same as false here: MediaView passes
   * undefined for a shown item that was not the one opened.
   */
  isPlaying?: boolean;
}

/** A video that fills its place, and tells when it cannot be played. */
export function MediaVideo({ uri, isPlaying }: Props) {
  const color = useColor();
  const [status, setStatus] = useState('loading');
  return (
    <View style={styles.fill}>
      <Video uri={uri} isPlaying={isPlaying} onStatus={setStatus} style={styles.fill} />
      {status !== 'readyToPlay' && (
        <View style={[StyleSheet.absoluteFill, styles.notice]}>
          {status === 'error' ? (
            <TextCustom role="alert" style={{ color: color.white }}>
              {t('ERROR.SOMETHINGS_WENT_WRONG')}
            </TextCustom>
          ) : (
            <ActivityIndicator color={color.white} aria-label={t('GLOBAL.LOADING')} />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The notice lets touches through to the player beneath it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  notice: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
