/*
 * Shows a list of pictures and videos, or a single one, on a black screen with a close button.
 * MediaView holds the index of the shown item; arrow keys change it through `turn`, while the
 * content reports its own moves through `setShown`. Several pictures without a video go to the
 * gallery with its dots; a single item or a list with a video goes into a horizontal scroller.
 * Since both read the same index, keys and swipes stay in step.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/core/texts/translate';
import { Gallery } from '@/platform/Gallery';
import { useTakeFocus } from '@/platform/takeFocus';
import { ZoomableImage } from '@/platform/ZoomableImage';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { onKeys } from '@/ui/buttons/onKeys';
import { useSteps } from '@/ui/hooks/useSteps';
import { Icon } from '@/ui/icons/Icon';
import { AppStatusBar } from '@/ui/layout/AppStatusBar';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { MediaVideo } from './MediaVideo';

interface MediaItem {
  /**
   * Serves as the React key of a page or a dot too, so it must differ between the items of one
   * list.
   */
  uri: string;
  /** "image" or "video"; anything else draws nothing. */
  type: string;
}

export interface MediaViewParams {
  data?: MediaItem[];
  index?: number;
  /** Instead of a list, a single picture or video. */
  uri?: string;
  type?: 'image' | 'video';
}

/** Pictures and videos over the whole screen. */
export function MediaView({
  data = [],
  index = 0,
  uri,
  type = 'image',
  close,
}: MediaViewParams & { close: () => void }) {
  const color = useColor();
  const { top } = useSafeAreaInsets();
  // A filled list wins over `uri`. With neither, there are no items, and the close button stands
  // alone on the black ground.
  const items = data.length || !uri ? data : [{ uri, type }];
  // An index past the end opens the first item. The prop counts on mount only; a later change of
  // it does not move the view.
  const [shown, setShown] = useState(index < items.length ? index : 0);
  // Stops at the ends instead of going round: of three items, a step on from 2 gives min(2, 3) =
  // 2, and a step back from 0 gives max(0, -1) = 0. The outer max also keeps 0 for an empty list,
  // whose last index would be -1.
  const turn = (by: number) => setShown(Math.max(0, Math.min(items.length - 1, shown + by)));
  const Content = items.length > 1 && items.every((item) => item.type === 'image') ? Pictures : Pages;
  return (
    <View
      {...useTakeFocus()}
      {...onKeys(['ArrowLeft', () => turn(-1)], ['ArrowRight', () => turn(1)], ['Escape', close])}
      aria-modal
      style={[styles.screen, { backgroundColor: color.black }]}
    >
      <AppStatusBar barStyle="light-content" />
      <Content items={items} shown={shown} setShown={setShown} close={close} />
      <ButtonCustom
        aria-label={t('MODAL_SAVE_ARTICLE.ACCESS_CLOSE_MODAL')}
        onPress={close}
        buttonStyle={[styles.close, { top: top + variables.spacingDefault }]}
      >
        <Icon name="ios-close" size={24} color={color.white} />
      </ButtonCustom>
    </View>
  );
}

interface ContentProps {
  items: MediaItem[];
  shown: number;
  setShown: (index: number) => void;
  close: () => void;
}

function Pictures({ items, shown, setShown, close }: ContentProps) {
  const color = useColor();
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <Gallery uris={items.map(({ uri }) => uri)} index={shown} onIndexChange={setShown} onClose={close} />
      <View style={[styles.dots, { bottom: bottom + variables.spacingDefault }]}>
        {items.map(({ uri }, index) => (
          <View key={uri} style={[styles.dot, { backgroundColor: index === shown ? color.primary : color.white }]} />
        ))}
      </View>
    </>
  );
}

/** The item that was opened plays by itself; the others wait for the member, and all stop when they leave the screen. */
function Pages({ items, shown, setShown }: ContentProps) {
  const { width } = useWindowDimensions();
  // State without a setter keeps the index of the first render, while `shown` moves on. Opened at
  // 1, item 1 gets `isPlaying` true; after a swipe to 2, item 1 gets false and item 2 undefined;
  // back at 1, item 1 gets true again.
  const [opened] = useState(shown);
  const { scrollProps } = useSteps({ index: shown, size: width, horizontal: true, onChange: setShown });
  return (
    <ScrollView {...scrollProps}>
      {items.map(({ uri, type }, index) => (
        <View key={uri} aria-hidden={index !== shown} style={{ width }}>
          {type === 'image' && <ZoomableImage uri={uri} />}
          {type === 'video' && <MediaVideo uri={uri} isPlaying={index === shown && (index === opened || undefined)} />}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The dots lie over the gallery but take no touches, so a swipe that begins on them still reaches
 * it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  close: {
    position: 'absolute',
    start: variables.spacingDefault,
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: 'rgba(90,90,90,0.6)',
  },
  dots: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 5,
    height: 40,
    pointerEvents: 'none',
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
