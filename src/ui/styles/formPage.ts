import type { TextStyle, ViewStyle } from 'react-native';

import { maxTextWidth } from '@/ui/html/useTextWidth';
import { variables } from '@/ui/theme/variables';

/** A page with a few fields one under the other; on a tablet its lines stay readable. */
export const formPage: ViewStyle = {
  width: '100%',
  maxWidth: maxTextWidth,
  alignSelf: 'center',
  gap: variables.spacingDefault,
  padding: variables.spacingDefault,
};

/** What such a page asks for. */
export const formTitle: TextStyle = { fontSize: variables.fontSizeMedium, lineHeight: 1.28 * variables.fontSizeMedium };
