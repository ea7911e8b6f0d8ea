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

/** The icon of a tab or a row, in its active or inactive colour. */
export const SvgTabIcon = ({ name, size = 22, focused, activeColor, inActiveColor, colorInsideActive }: Props) => (
  <Drawing
    name={name}
    width={size}
    height={size}
    color={focused ? activeColor : inActiveColor}
    secondColor={focused ? colorInsideActive : undefined}
  />
);
