/*
 * Lays out the introduction: the cards take the height that the footer leaves, and pictures and
 * texts stop growing at a fixed width on wide screens.
 */
import { StyleSheet } from 'react-native';

import { variables } from '@/ui/theme/variables';

/**
 * The frame's ratio sets its height: 500 wide gives about 376, which the picture fills.
 */
export const styles = StyleSheet.create({
  cards: { flex: 1, justifyContent: 'center' },
  card: { alignItems: 'center', gap: variables.spacingLarge, padding: variables.spacingDefault },
  frame: { width: '95%', maxWidth: 500, aspectRatio: 1.33 },
  image: { width: '100%', height: '100%' },
  title: { maxWidth: 400, fontSize: variables.fontSizeNormal + 2, textAlign: 'center' },
  text: { maxWidth: 400, textAlign: 'center' },
  sentence: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8 },
  footer: { flexDirection: 'row', justifyContent: 'space-between', padding: variables.spacingDefault },
});
