/*
 * Draws a small red badge with a number, placed by the caller's `style`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

interface Props {
  count: number;
  /** Stands for a count that has no room. */
  above99: string;
  /**
   * Applied last, so it can override the badge's own look as well as position it.
   */
  style?: StyleProp<ViewStyle>;
}

/** How much waits behind an icon; nothing when nothing does. */
export function CountBadge({ count, above99, style }: Props) {
  const color = useColor();
  // Stands after the hook, which must run on every render. 99 is still shown as a number; 100 is
  // the first to become `above99`.
  if (count <= 0) return null;
  return (
    <View style={[styles.badge, { backgroundColor: color.red }, style]}>
      <TextCustom
        font="fontBold"
        isHighlightLinks={false}
        allowFontScaling={false}
        style={[styles.count, { color: color.white }]}
      >
        {count > 99 ? above99 : count}
      </TextCustom>
    </View>
  );
}

/**
 * Width, line height and twice the radius are all 16, so one digit sits in a circle and longer
 * text stretches it into a pill.
 */
const styles = StyleSheet.create({
  badge: { position: 'absolute', minWidth: 16, borderRadius: 8, paddingHorizontal: 3 },
  count: { fontSize: 10, lineHeight: 16, letterSpacing: 0, textAlign: 'center' },
});
