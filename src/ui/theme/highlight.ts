import { createContext } from 'react';

import { useHighlightLinks } from './accessibilitySetting';
import { variables } from './variables';

const look = (title: { color: string }, ground: { backgroundColor: string }) => ({
  /** Of a text, which brings its ground along: whatever lies behind it, it can be read. */
  text: { ...title, ...ground },
  ground,
  color: title.color,
});

export const highlights = {
  plain: look(variables.highlightLinkTitle, variables.highlightLinkBackground),
  selected: look(variables.highlightLinkTitleSelected, variables.highlightLinkBackgroundSelected),
};

/** Inside a control that stands out, texts and icons take its look by themselves. */
export const HighlightContext = createContext<typeof highlights.plain | undefined>(undefined);

interface Control {
  onPress?: unknown;
  disabled?: boolean | null;
  isHighlightLinks?: boolean;
  'aria-selected'?: boolean;
}

/** The look of a control if it stands out: because it says so, or because the member wants to see what can be pressed. */
export const useHighlight = ({ onPress, disabled, isHighlightLinks, 'aria-selected': isSelected }: Control) => {
  const isWanted = useHighlightLinks('UI_ACTION_LINK');
  return onPress && !disabled && (isHighlightLinks ?? isWanted)
    ? highlights[isSelected ? 'selected' : 'plain']
    : undefined;
};
