import { StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';

import { Picture } from '@/platform/Picture';
import { Video } from '@/platform/Video';
import { WebFrame } from '@/platform/WebFrame';
import { TrackedTouchable } from '@/ui/buttons/TrackedTouchable';
import { useColor } from '@/ui/theme/useColor';

import type { BlockOf } from './htmlBlocks';
import { useTextWidth } from './useTextWidth';

/** Small pictures keep their size. Wide ones get a shape that fits the window: a tap shows them whole. */
const usePictureSize = ({ width, height }: BlockOf<'picture'>): ViewStyle => {
  const window = useWindowDimensions();
  const room = useTextWidth();
  if (!width || !height) return { width: '100%', aspectRatio: 16 / 9 };
  if (width <= room) return { width, maxWidth: '100%', aspectRatio: width / height };
  if (window.width < window.height) return { width: '100%', aspectRatio: window.height / room };
  return { width: '54%', height: window.height / 2 };
};

interface PictureProps {
  picture: BlockOf<'picture'>;
  onPress: () => void;
}
export function HtmlPicture({ picture, onPress }: PictureProps) {
  const color = useColor();
  return (
    <TrackedTouchable role="img" aria-label={picture.alt} onPress={onPress} style={usePictureSize(picture)}>
      <Picture uri={picture.uri} style={[styles.picture, { backgroundColor: color.grey5 }]} />
    </TrackedTouchable>
  );
}

/** As wide as the text, or as the phone is high: held sideways a player must fit as a whole. */
const usePlayerWidth = () => Math.min(useTextWidth(), useWindowDimensions().height - 30);

/** Keeps the proportions that its source gives. */
export function HtmlFrame({ uri, title, width = '', height = '' }: BlockOf<'frame'>) {
  const room = usePlayerWidth();
  const given = Number.parseInt(width, 10) * (width.includes('%') ? room / 100 : 1);
  const ratio = given / Number.parseInt(height, 10);
  const aspectRatio = ratio > 0 && ratio < 10 ? ratio : 16 / 9;
  return <WebFrame uri={uri} title={title} style={{ width: room, aspectRatio }} />;
}

export function HtmlMedia({ uri, isAudio }: BlockOf<'media'>) {
  const width = usePlayerWidth();
  return <Video uri={uri} style={isAudio ? { width, height: 54 } : { width, aspectRatio: 16 / 9 }} />;
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%', borderRadius: 2 },
});
