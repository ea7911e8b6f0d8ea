/*
 * Lays out the profile page: a wide background picture, an avatar hanging over its lower edge and
 * the member's texts below. The avatar's size is worked out once and feeds both its position and
 * the space that the texts leave for it, so a change of size moves everything along.
 */
import { device } from '@/platform/device';
import { maxTextWidth } from '@/ui/html/useTextWidth';
import { getStyleByProject } from '@/ui/styles/getStyleByProject';
import type { Colors } from '@/ui/theme/colors';
import { moderateScale, variables } from '@/ui/theme/variables';

export const avatarSize = moderateScale(device.isTablet ? 150 : 100);
/**
 * The border's width. The avatar's offsets subtract it so that the photo, not the border, is what
 * gets aligned: for a size of 100, `bottom` is -54 and `left` is 21.
 */
const ring = 4;

export const styles = getStyleByProject({
  base: {
    // The height follows from the width: 320 wide gives 180 high. The avatar's `bottom` counts
    // from this lower edge.
    background: (color: Colors) => ({ aspectRatio: 16 / 9, backgroundColor: color.myProfileImageBg }),
    picture: { width: '100%', height: '100%' },
    edit: (color: Colors) => ({
      position: 'absolute',
      top: variables.spacingDefault,
      right: variables.spacingDefault,
      flexDirection: 'row',
      alignItems: 'center',
      gap: variables.spacingSmall,
      minHeight: 44,
      paddingHorizontal: variables.spacingDefault,
      borderRadius: variables.borderRadius,
      backgroundColor: color.backgroundLayout,
      ...variables.defaultShadow,
    }),
    /** Half of it lies over the background picture. */
    avatar: (color: Colors) => ({
      position: 'absolute',
      bottom: -avatarSize / 2 - ring,
      left: avatarSize / 4 - ring,
      borderWidth: ring,
      borderRadius: avatarSize,
      borderColor: color.backgroundLayout,
      backgroundColor: color.backgroundLayout,
    }),
    content: {
      maxWidth: maxTextWidth,
      gap: variables.spacingExSmall,
      padding: variables.spacingDefault,
      paddingTop: avatarSize / 2 + variables.spacingDefault,
    },
    name: { fontSize: variables.fontSizeExLarge - 2 },
    place: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 3 },
    about: { marginTop: variables.spacingDefault, fontSize: variables.fontSizeLarge },
    bio: { lineHeight: 1.5 * variables.fontSizeNormal, marginBottom: variables.spacingSmall },
    fact: { marginTop: variables.spacingExSmall + 2 },
  },
});
