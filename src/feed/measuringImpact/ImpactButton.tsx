/*
 * Gives `TrackedButton` the poll's shape and, while it is enabled, the server's ground colour or
 * the theme's blue.
 */
import { type ButtonProps, TrackedButton } from '@/ui/buttons/ButtonCustom';
import type { TrackedEvent } from '@/ui/buttons/trackPress';
import { useColor } from '@/ui/theme/useColor';

import { styles } from './measuringImpactStyles';

interface Props extends ButtonProps, TrackedEvent {
  /** As the server sends it; may be empty. */
  ground?: string;
}

/** A button of the poll. */
export function ImpactButton({ ground, ...rest }: Props) {
  const color = useColor();
  // A disabled button makes this `false`, which spreads to nothing, so the plain styles remain.
  const look = !rest.disabled && {
    buttonStyle: [styles.action, { backgroundColor: ground || color.bluePacific }],
    titleStyle: [styles.actionTitle, { color: color.white }],
  };
  // `rest` comes last, so a caller's own styles win.
  return <TrackedButton buttonStyle={styles.action} titleStyle={styles.actionTitle} {...look} {...rest} />;
}
