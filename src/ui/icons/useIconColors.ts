import { useContext } from 'react';

import { HighlightContext } from '@/ui/theme/highlight';

/** An icon's own colours; in a control that stands out it looks like the text beside it. */
export const useIconColors = (color?: string, secondColor?: string) => {
  const highlight = useContext(HighlightContext);
  return highlight
    ? { color: highlight.color, secondColor: 'transparent', ground: highlight.ground }
    : { color, secondColor };
};
