import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '@/core/texts/translate';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

interface Props extends PropsWithChildren {
  /** How many lines stand there until the member asks for all. */
  lines: number;
  /** Of the text inside. */
  lineHeight: number;
}

/** Shows the first lines of a long text. */
export function FoldingText({ lines, lineHeight, children }: Props) {
  const color = useColor();
  const { fontScale } = useWindowDimensions();
  const [height, setHeight] = useState(0);
  const [isOpen, setOpen] = useState(false);

  // Texts do not grow further with the system's font size.
  const folded = lines * lineHeight * Math.min(fontScale, 1.5);
  const isLong = height > folded + 1;
  const title = t(isOpen ? 'ARTICLE.SHOW_LESS' : 'ARTICLE.SHOW_MORE');
  return (
    <View>
      <View style={!isOpen && { maxHeight: folded, overflow: 'hidden' }}>
        <View style={styles.whole} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          {children}
        </View>
      </View>
      {isLong && (
        <ButtonCustom
          clear
          title={title}
          aria-expanded={isOpen}
          onPress={() => setOpen(!isOpen)}
          buttonStyle={styles.button}
          titleStyle={[styles.title, { color: color.textLoadMore }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flexShrink: 0 },
  button: { alignSelf: 'flex-start', paddingHorizontal: 0 },
  title: { fontSize: variables.fontSizeNormal },
});
