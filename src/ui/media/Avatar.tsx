/*
 * Builds a person's picture on top of CustomImage: it settles the circle, the ground, the shadow
 * and the council badge, and hands the remaining props on. Loading the photo, falling back to the
 * icon and handling a press stay with CustomImage. The ring, the shadow and the badge all follow
 * one value, so an avatar has either the ring with the badge or the shadow.
 */
import { Image, View } from 'react-native';

import { isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { t } from '@/core/texts/translate';
import { useColor } from '@/ui/theme/useColor';

import { avatarStyles } from './avatarStyles';
import { CustomImage, type CustomImageProps } from './CustomImage';
import { BADGE_USER } from './images';

export interface AvatarProps extends Omit<CustomImageProps, 'rounded' | 'isBorderHighlight' | 'children'> {
  /** Shows the badge, unless the edition has no council. */
  isAdvisoryCouncil?: boolean;
  /** How far the badge keeps from the lower corner. */
  rightBottom?: number;
  reverseColor?: boolean;
}

const hidesCouncil = isGetProjectConfig(flags.projectHideAdvisoryCouncil);

/** A member's photo in a circle, or the sign of a person. */
export function Avatar({
  size = 50,
  source,
  icon = 'user-fill',
  isAdvisoryCouncil,
  rightBottom = 0,
  reverseColor,
  containerStyle,
  'aria-label': label = t('CREATE_POST.ACCESS_YOUR_AVATAR'),
  ...rest
}: AvatarProps) {
  const color = useColor();
  const hasBadge = !!isAdvisoryCouncil && !hidesCouncil;
  // Takes just a non-empty string for a photo, so the number -1 of a loading profile gets the
  // ground of an icon.
  const hasPhoto = typeof source?.uri === 'string' && !!source.uri;
  // A third of the avatar, but at least 20: the default size of 50 gives 20, a size of 90 gives
  // 30.
  const badge = Math.max(20, size / 3);
  return (
    <CustomImage
      {...rest}
      aria-label={label}
      rounded
      size={size}
      source={source}
      icon={icon}
      iconColor={reverseColor ? color.userProfileIcon : color.white}
      isBorderHighlight={hasBadge}
      containerStyle={[
        !hasBadge && avatarStyles.shadow,
        avatarStyles.ground(color, { hasPhoto, reverseColor }),
        containerStyle,
      ]}
    >
      {hasBadge && (
        <View style={{ position: 'absolute', right: rightBottom, bottom: rightBottom }}>
          <Image source={BADGE_USER} style={{ width: badge, height: badge }} />
        </View>
      )}
    </CustomImage>
  );
}
