import type { ViewStyle } from 'react-native';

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
