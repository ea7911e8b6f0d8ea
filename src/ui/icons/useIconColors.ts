import { useContext } from 'react';

import { InsideButton } from '@/ui/text/TextCustom';
import { variables } from '@/ui/theme/variables';

const { color: ink, backgroundColor } = variables.highlightLink;

/** An icon's own colours; in a control that stands out it looks like the text beside it. */
export const useIconColors = (color?: string, secondColor?: string) => {
  const isHighlighted = useContext(InsideButton);
  return isHighlighted
    ? { color: ink as string, secondColor: 'transparent', ground: { backgroundColor } }
    : { color, secondColor };
};
