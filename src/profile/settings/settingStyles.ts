/*
 * Holds the layout of the settings rows, their headings and the foot. A row pads its start and
 * leaves the end to the content, which fills the remaining width. Start and end follow the reading
 * direction, so the layout mirrors for right-to-left languages.
 */
import { StyleSheet } from 'react-native';

import { variables } from '@/ui/theme/variables';

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: variables.spacingSmall,
    paddingStart: variables.spacingDefault,
  },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    paddingVertical: 8,
    paddingEnd: variables.spacingDefault,
  },
  divider: { borderBottomWidth: 1 },
  text: { flex: 1, fontSize: variables.fontSizeNormal + 1.5 },
  heading: {
    paddingVertical: 9,
    paddingHorizontal: variables.spacingDefault,
  },
  foot: { alignItems: 'center', gap: 2, paddingVertical: variables.spacingSmall, borderTopWidth: 1 },
  footText: { fontSize: variables.fontSizeSmall + 1 },
});
