import { fontLato } from '@/ui/theme/fonts';

import { TextCustom, type TextCustomProps } from './TextCustom';

/** Keeps its font and spacing, whatever the member has chosen. */
export const LatoText = ({ style, ...rest }: TextCustomProps) => (
  <TextCustom {...rest} fontFamilyCustom={fontLato} style={[styles.text, style]} />
);

const styles = { text: { letterSpacing: 0 } };
