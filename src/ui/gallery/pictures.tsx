/*
 * Lays out avatars, images and icons in their variants next to each other. `Pictures` varies the
 * source, the press handler and the looks, with one shared handler that shows a toast. `Icons`
 * draws the tab icons in both states and then the whole icon set, in colours from the theme.
 */
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/config/api';
import { Icon } from '@/ui/icons/Icon';
import { iconNames } from '@/ui/icons/iconNames';
import { SvgTabIcon } from '@/ui/icons/SvgTabIcon';
import { Avatar } from '@/ui/media/Avatar';
import { CustomImage } from '@/ui/media/CustomImage';
import { showToast } from '@/ui/overlays/toast';
import { useColor } from '@/ui/theme/useColor';

import { styles as shared } from './components';

const photo = { uri: `${api.baseURLMedia}/media/avatars/member-1.jpg` };
const lost = { uri: `${api.baseURLMedia}/media/nowhere.jpg` };
const press = () => showToast('Pressed');

export const Pictures = () => (
  <>
    <View style={shared.row}>
      <Avatar size={60} source={photo} onPress={press} />
      <Avatar size={60} source={photo} isAdvisoryCouncil />
      <Avatar size={60} onPress={press} />
      <Avatar size={60} reverseColor isAdvisoryCouncil />
    </View>
    <View style={shared.row}>
      <CustomImage size={72} source={photo} />
      <CustomImage size={72} source={lost} />
      <CustomImage size={72} isShowBackground={false} onPress={press} />
      <CustomImage size={72} rounded icon="md-bookmarks" />
    </View>
  </>
);

/**
 * The two tab icons times two states give four elements with keys such as `bookMarktrue` and
 * `bookMarkfalse`. The other names pass through a `Set`, because several entries of `iconNames`
 * may share a value, and a repeated name would be a repeated key.
 */
export function Icons() {
  const color = useColor();
  return (
    <View style={styles.icons}>
      {(['bookMark', 'bookStar'] as const).flatMap((name) =>
        [true, false].map((focused) => (
          <SvgTabIcon
            key={name + focused}
            name={name}
            focused={focused}
            activeColor={color.iconColor}
            inActiveColor={color.grey4}
            colorInsideActive={color.white}
          />
        )),
      )}
      {[...new Set(Object.values(iconNames))].map((name) => (
        <Icon key={name} name={name} size={28} color={color.iconColor} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ icons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } });
