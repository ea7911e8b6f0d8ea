import { useWindowDimensions } from 'react-native';

import { variables } from '@/ui/theme/variables';

/** Longer lines tire the eyes. */
export const maxTextWidth = 720;

/** The room that a text has between the margins of the screen. */
export const useTextWidth = () => {
  const { width } = useWindowDimensions();
  return Math.min(width, maxTextWidth) - 2 * variables.spacingDefault;
};
