import { StyleSheet } from 'react-native';

import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import type { FieldProps } from './Field';

interface Props extends Pick<FieldProps, 'fontFamilyCustom' | 'isForceDefaultTheme'> {
  value?: string;
  placeholder?: string;
  /** Something over it is read out instead. */
  isCovered: boolean;
}

/** The value of a field in which nothing is typed. */
export function ChosenValue({ value, placeholder, isCovered, fontFamilyCustom, isForceDefaultTheme }: Props) {
  const color = useColor(isForceDefaultTheme ? 'default' : undefined);
  return (
    <TextCustom
      aria-hidden={isCovered}
      fontFamilyCustom={fontFamilyCustom}
      numberOfLines={2}
      style={[styles.text, { color: value ? color.inputCustomTextColor : color.inputPlaceHolderColor }]}
    >
      {value || placeholder}
    </TextCustom>
  );
}

const styles = StyleSheet.create({
  // A long address breaks instead of leaving its box.
  text: { flex: 1, minWidth: 0, paddingHorizontal: variables.spacingSmall },
});
