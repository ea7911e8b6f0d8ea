import { StyleSheet } from 'react-native';

import { formPage } from '@/ui/styles/formPage';

/** A page of switches with its buttons below. */
export const styles = StyleSheet.create({
  page: { ...formPage, gap: 0, paddingTop: 22, paddingBottom: 30 },
  footer: { height: 4 },
});
