/*
 * Holds the layout shared by the password screens and the switch between guided and bare editions.
 */
import { StyleSheet } from 'react-native';

import { functionByProject } from '@/core/config/editions';
import { variables } from '@/ui/theme/variables';

/** Most editions lead through the steps with titles and links, one shows the bare fields. */
export const isGuided = functionByProject({ base: true, ZORET: false });

/**
 * The page fills a narrow window and stops at 480 in a wide one: 360 gives 360, 800 gives a
 * centred column of 480.
 */
export const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignSelf: 'center',
    gap: variables.spacingLarge,
    width: '100%',
    maxWidth: 480,
    padding: variables.spacingDefault,
  },
  title: { fontSize: variables.fontSizeLarge, textAlign: 'center' },
  text: { fontSize: variables.fontSizeMedium, textAlign: 'center' },
  changed: { alignItems: 'center', justifyContent: 'center', gap: 15, padding: 15 },
  changedText: { fontSize: variables.fontSizeNormal + 1, textAlign: 'center' },
});
