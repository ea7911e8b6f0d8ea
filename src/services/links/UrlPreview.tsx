/*
 * Shows a card for the first link of a text. useLinkPreview supplies the address and, once loaded,
 * the preview; an address with an embeddable video goes to its player without waiting for that
 * preview, and Content shows the rest as a video, a picture or a page. A link that turns out to
 * have neither title nor picture gets no card, unless it is such a video.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { LinkPreview } from '@/community/wall/socialWallTypes';
import { t } from '@/core/texts/translate';
import { getEmbedVideoLink } from '@/core/utils/videoLinks';
import { navigate } from '@/navigation/NavigationService';
import { Picture } from '@/platform/Picture';
import { Video } from '@/platform/Video';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { TrackedTouchable } from '@/ui/buttons/TrackedTouchable';
import { Icon } from '@/ui/icons/Icon';
import { EmbedVideoPlayer } from '@/ui/media/EmbedVideoPlayer';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { openLink } from './openLink';
import { type ShownPreview, useLinkPreview } from './useLinkPreview';

interface Props {
  /** The text whose first link is shown. */
  text: string;
  getLinkPreview?: (preview: LinkPreview) => void;
  /** Adds a button that takes the preview away. */
  onPressCloseImagePreview?: () => void;
  /**
   * Applied last, so it wins over the card's own corners and background.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** What lies behind the first link of a text: a picture, a video, or a page with its picture and title. */
export function UrlPreview({ text, getLinkPreview, onPressCloseImagePreview, containerStyle }: Props) {
  const color = useColor();
  const { url, shown } = useLinkPreview(text, getLinkPreview);
  const video = url && getEmbedVideoLink(url);
  // While the preview is loading, shown is missing and this is not true, so the card stays and
  // keeps its place.
  const isEmpty = shown && !shown.thumbnailTitle && !shown.thumbnailURL;
  if (!url || (isEmpty && !video)) return null;
  return (
    <View style={[styles.card, { backgroundColor: color.commentBGFocus }, containerStyle]}>
      {video ? <EmbedVideoPlayer url={url} /> : <Content url={url} shown={shown} />}
      {onPressCloseImagePreview && (
        <ButtonCustom
          aria-label={t('URL_PREVIEW.ACCESS_CLOSE')}
          onPress={onPressCloseImagePreview}
          buttonStyle={[styles.close, { backgroundColor: color.white }]}
        >
          <Icon name="ios-close" size={16} color={color.dark} />
        </ButtonCustom>
      )}
    </View>
  );
}

function Content({ url, shown }: { url: string; shown?: ShownPreview }) {
  // Until the page is read its place is kept, so that nothing jumps.
  if (!shown) return <View style={styles.wide} />;
  // A video is returned outside the touchable below, so pressing it does not open the link.
  if (shown.mediaType === 'video') return <Video uri={shown.thumbnailLink} style={styles.wide} />;
  const isPicture = shown.mediaType === 'image';
  // A picture opens in the media screen with the loaded address; a page opens through the link as
  // it came from the text.
  const open = () =>
    isPicture
      ? navigate('MediaView', { uri: shown.thumbnailLink, type: 'image' })
      : openLink(url, { isShowSpinner: true });
  // The title names the link for screen readers, also for a picture, where it is not drawn.
  return (
    <TrackedTouchable role="link" aria-label={shown.thumbnailTitle} onPress={open}>
      {!!shown.thumbnailURL && <LinkPicture key={shown.thumbnailURL} uri={shown.thumbnailURL} isWhole={isPicture} />}
      {!isPicture && !!shown.thumbnailTitle && (
        <View style={styles.texts}>
          <TextCustom font="fontMedium" numberOfLines={2}>
            {shown.thumbnailTitle}
          </TextCustom>
          {!!shown.thumbnailSummary && (
            <TextCustom numberOfLines={2} style={styles.summary}>
              {shown.thumbnailSummary}
            </TextCustom>
          )}
        </View>
      )}
    </TrackedTouchable>
  );
}

/** Pages are told by a wide picture; a picture that is the link itself is shown whole. A missing one leaves no gap. */
function LinkPicture({ uri, isWhole }: { uri: string; isWhole: boolean }) {
  // The frame is 16:9 until the picture has loaded; one shown whole then takes its own shape, so
  // 1200 by 800 gives 1.5. A failed load sets 0. The caller uses the address as key, so the next
  // picture starts at 16:9 again and does not inherit the 0.
  const [aspectRatio, setAspectRatio] = useState(16 / 9);
  // Besides the 0 of a failure, this catches the NaN that a size of 0 by 0 would give.
  if (!aspectRatio) return null;
  return (
    <Picture
      uri={uri}
      style={{ aspectRatio }}
      onLoad={({ source }) => isWhole && setAspectRatio(source.width / source.height)}
      onError={() => setAspectRatio(0)}
    />
  );
}

/**
 * The hidden overflow clips pictures and videos to the rounded corners. The placeholder in wide
 * has the same ratio that LinkPicture starts with, so the height holds when one replaces the
 * other.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 5, overflow: 'hidden' },
  wide: { width: '100%', aspectRatio: 16 / 9 },
  texts: { gap: variables.spacingExSmall, padding: variables.spacingSmall },
  summary: { fontSize: variables.fontSizeNormal - 2 },
  close: {
    position: 'absolute',
    top: variables.spacingSmall,
    end: variables.spacingSmall,
    padding: 8,
    borderRadius: 16,
  },
});
