/*
 * Shows a picture and falls back step by step when loading fails. One counter of failures drives
 * it all: it picks the source, sets the blur and, once the sources are used up, brings the view
 * that offers another try.
 */
import { useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translate';
import { Picture } from '@/platform/Picture';
import { ButtonCustom, type ButtonProps } from '@/ui/buttons/ButtonCustom';
import type { TrackedEvent } from '@/ui/buttons/trackPress';
import { Icon } from '@/ui/icons/Icon';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

interface Props extends Omit<ButtonProps, 'style'>, TrackedEvent {
  uri?: string;
  thumbnail?: string;
  style: StyleProp<ImageStyle>;
}

/** A picture that comes sharp over its small copy. When neither can be loaded, a press tries again. */
export function ProgressiveImage({ uri, thumbnail, style, ...press }: Props) {
  const color = useColor();
  const [failures, setFailures] = useState(0);
  // Missing addresses drop out, so the counter points only at usable ones. With both given, 0 is
  // the full picture, 1 the thumbnail and 2 nothing; with one given, 1 is already nothing.
  const sources = [uri, thumbnail].filter((source) => !!source);
  const source = sources[failures];
  const look = [style, { backgroundColor: color.grey5 }];

  // With no address there is nothing to try again, so a plain grey box keeps the place.
  if (!sources.length) return <View style={look} />;
  // Setting the counter to 0 starts over with the first source. A press here only reloads and does
  // not reach the caller's onPress.
  if (!source) return <ImageReloadView onRefresh={() => setFailures(0)} style={look} />;
  const picture = (
    <Picture
      uri={source}
      thumbnail={thumbnail}
      blurRadius={failures}
      onError={() => setFailures(failures + 1)}
      style={look}
    />
  );
  // Without onPress the picture is no button, so a control around it can take the press.
  return press.onPress ? <ButtonCustom {...press}>{picture}</ButtonCustom> : picture;
}

function ImageReloadView({ onRefresh, style }: { onRefresh: () => void; style: ButtonProps['buttonStyle'] }) {
  const color = useColor();
  return (
    <ButtonCustom onPress={onRefresh} buttonStyle={[styles.reload, style]}>
      <Icon name="md-refresh" size={32} color={color.grayRaven} />
      <TextCustom style={{ color: color.grayRaven }}>{t('GLOBAL.NETWORK_ISSUE')}</TextCustom>
    </ButtonCustom>
  );
}

const styles = StyleSheet.create({ reload: { alignItems: 'center', justifyContent: 'center', gap: 8 } });
