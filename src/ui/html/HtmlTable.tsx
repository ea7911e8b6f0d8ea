import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useColor } from '@/ui/theme/useColor';

import type { Block, BlockOf } from './htmlBlocks';
import { useTextWidth } from './useTextWidth';

interface Props extends BlockOf<'table'> {
  draw: (blocks: Block[]) => ReactNode;
}

/** Two columns share the width of the text; with more, the table can be moved sideways where they do not fit. */
export function HtmlTable({ rows, columns, draw }: Props) {
  const color = useColor();
  const room = useTextWidth();
  const column = Math.max(room / columns, Math.min(room, 360) / 2 - 10);
  const line = { borderColor: color.grey5 };
  const head = { backgroundColor: color.shareArticleTopContent };
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={columns > 2}>
      <View role="table" style={[styles.table, line]}>
        {rows.map((row, y) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the rows of a text never change places
          <View key={y} role="row" style={styles.row}>
            {row.map((cell, x) => (
              <View
                // biome-ignore lint/suspicious/noArrayIndexKey: see above
                key={x}
                role={cell.isHead ? 'columnheader' : 'cell'}
                style={[styles.cell, line, cell.isHead && head, { width: cell.columns * column }]}
              >
                {draw(cell.blocks)}
              </View>
            ))}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  table: { borderTopWidth: 1, borderStartWidth: 1 },
  row: { flexDirection: 'row' },
  cell: { padding: 7, borderEndWidth: 1, borderBottomWidth: 1 },
});
