import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { TextCustom } from '@/ui/text/TextCustom';

interface Props {
  icon: ReactNode;
  value: string;
  textStyle?: StyleProp<TextStyle>;
}

/** An icon and how often it was pressed; the control around both is the caller's. */
export const ActionIconCount = ({ icon, value, textStyle }: Props) => (
  <View style={styles.row}>
    {icon}
    <TextCustom style={textStyle}>{value}</TextCustom>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
