/*
 * Draws a large icon above a title in one centred column, both handed in by the caller, so that
 * lists of different kinds can share it; a long title wraps at a width of 300.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

/** Stands where a list has nothing to show. */
export function EmptyList({ icon, title }: { icon: string; title: string }) {
  const color = useColor();
  return (
    <View style={styles.view}>
      <Icon name={icon} size={72} color={color.grey4} />
      <TextCustom style={[styles.title, { color: color.textComingSoon }]}>{title}</TextCustom>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', gap: 12, padding: 24 },
  title: { maxWidth: 300, textAlign: 'center' },
});
