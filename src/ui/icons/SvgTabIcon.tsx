import { InsideButton } from '@/ui/text/TextCustom';
import { useAccessibility } from '@/ui/theme/accessibilitySetting';
import { variables } from '@/ui/theme/variables';

import { Drawing } from './Drawing';
import type { DrawingName } from './drawings';

interface Props {
  name: DrawingName;
  size?: number;
  focused: boolean;
  activeColor: string;
  inActiveColor: string;
  /** The second colour of the focused drawing. */
  colorInsideActive?: string;
}

const { color: yellow, backgroundColor: black } = variables.highlightLink;

/** The icon of a tab or a row, in its active or inactive colour. */
export function SvgTabIcon({ name, size = 22, focused, activeColor, inActiveColor, colorInsideActive }: Props) {
  const { isHighlightLinks } = useAccessibility();
  const [active, inactive] = isHighlightLinks ? [String(black), String(yellow)] : [activeColor, inActiveColor];
  return (
    // The focused tab is yellow itself: its icon must not take the colours of other controls.
    <InsideButton value={false}>
      <Drawing
        name={name}
        width={size}
        height={size}
        color={focused ? active : inactive}
        secondColor={focused && !isHighlightLinks ? colorInsideActive : undefined}
      />
    </InsideButton>
  );
}
