import { StyleSheet, View } from 'react-native';

import { useColor } from '@/ui/theme/useColor';

interface Props {
  count: number;
  index: number;
  /** Of the shown one; the edition's own without it. */
  activeColor?: string;
}

/** A dot for each page or step, the shown one in its own colour. */
export function PageDots({ count, index, activeColor }: Props) {
  const color = useColor();
  return (
    <View style={styles.dots}>
      {Array.from({ length: count }, (_, at) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={at}
          style={[
            styles.dot,
            { backgroundColor: at === index ? (activeColor ?? color.dotActiveColor) : color.dotUnActiveColor },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, padding: 10 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
