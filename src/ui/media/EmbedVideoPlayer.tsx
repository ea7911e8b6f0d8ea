/*
 * Turns a video link into a player's address and shows that in a web frame of 16 to 9. An error
 * swaps the frame for a reload view, whose press mounts a new frame and so starts the loading
 * afresh.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getEmbedVideoLink } from '@/core/utils/videoLinks';
import { WebFrame } from '@/platform/WebFrame';
import { ErrorReloadView } from '@/ui/layout/ErrorReloadView';

/** Plays the video behind a link to YouTube or Vimeo; other links, which members may post, open nothing here. */
export function EmbedVideoPlayer({ url }: { url: string }) {
  const isFocused = useIsFocused();
  const [hasFailed, setFailed] = useState(false);
  const player = getEmbedVideoLink(url);
  // Has to stay below the hooks: React needs the same hooks in every render, even when a new url
  // has no player.
  if (!player) return null;
  return (
    <View style={styles.player}>
      {hasFailed ? (
        <ErrorReloadView onRefresh={() => setFailed(false)} />
      ) : (
        <WebFrame uri={player} isActive={isFocused} onError={() => setFailed(true)} style={styles.fill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  player: { justifyContent: 'center', width: '100%', aspectRatio: 16 / 9 },
  fill: { flex: 1 },
});
