import { useState } from 'react';
import { ImageBackground, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import { functionByProject } from '@/core/config/editions';
import { Picture } from '@/platform/Picture';
import { type TouchableProps, TrackedTouchable } from '@/ui/buttons/TrackedTouchable';
import { Icon } from '@/ui/icons/Icon';
import { useAccessibility } from '@/ui/theme/accessibilitySetting';
import { useHighlight } from '@/ui/theme/highlight';
import { useColor } from '@/ui/theme/useColor';

import { customImageStyles } from './customImageStyles';
import { BACKGROUND_AVATAR } from './images';

export interface CustomImageProps extends Omit<TouchableProps, 'style'> {
  /** An address; while the own profile loads it is -1. */
  source?: { uri?: string | number | null };
  size?: number;
  rounded?: boolean;
  /** Shown without a picture, and when the picture does not load. */
  icon?: string;
  iconColor?: string;
  iconSize?: number;
  /** A ring around the picture. */
  isBorderHighlight?: boolean;
  /** Behind the icon lies the edition's picture, if it has one. */
  isShowBackground?: boolean;
  /** May give it another size and form; the picture fills it. */
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: Omit<ViewStyle, 'overflow'>;
}

/** These editions have a picture behind the icons of members. */
const hasBackground = functionByProject({ base: false, FENNIC: true, serith: true });

/** A square or a circle with a picture, or with an icon in its place. */
export function CustomImage({
  source,
  size = 120,
  rounded,
  icon = 'md-image',
  iconColor,
  iconSize = size / 2,
  isBorderHighlight,
  isShowBackground = true,
  containerStyle,
  imageStyle,
  children,
  ...rest
}: CustomImageProps) {
  const color = useColor();
  const highlight = useHighlight(rest);
  const { themeName } = useAccessibility();
  const [failed, setFailed] = useState<string>();
  const uri = typeof source?.uri === 'string' && source.uri !== '-1' && source.uri !== failed ? source.uri : '';

  const corners = { borderRadius: rounded ? size / 2 : 4 };
  const ring = isBorderHighlight && [customImageStyles.ring(color), highlight && { borderColor: highlight.color }];
  const Ground = hasBackground && isShowBackground && themeName === 'default' ? BackgroundAvatar : View;
  const Frame = rest.onPress ? TrackedTouchable : View;
  return (
    <Frame
      role={rest.onPress ? 'button' : 'img'}
      {...rest}
      style={[{ width: size, height: size }, corners, customImageStyles.ground(color), containerStyle]}
    >
      {uri ? (
        <Picture uri={uri} onError={() => setFailed(uri)} style={[styles.fill, corners, ring, imageStyle]} />
      ) : (
        <Ground style={[styles.fill, styles.icon, corners, ring, imageStyle]}>
          <Icon name={icon} size={iconSize} color={iconColor ?? color.editProfileBgIconColor} />
        </Ground>
      )}
      {children}
    </Frame>
  );
}

const BackgroundAvatar = (props: ViewProps) => <ImageBackground source={BACKGROUND_AVATAR} {...props} />;

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  icon: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
