import { StyleSheet } from 'react-native';

import { variables } from '@/ui/theme/variables';

/** A page of switches with its buttons below. */
export const styles = StyleSheet.create({
  page: { padding: variables.spacingDefault, paddingTop: 22, paddingBottom: 30 },
  footer: { height: 4 },
});
