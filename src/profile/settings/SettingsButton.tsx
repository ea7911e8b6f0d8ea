/*
 * Gives the tracked button the secondary look of the settings pages, with its title colour taken
 * from the theme. The caller's props are spread last, so a titleStyle or buttonStyle passed in
 * replaces the one set here and is not merged with it.
 */
import { StyleSheet } from 'react-native';

import { type ButtonProps, TrackedButton } from '@/ui/buttons/ButtonCustom';
import type { TrackedEvent } from '@/ui/buttons/trackPress';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

/** A button under the settings of a page. */
export function SettingsButton(props: ButtonProps & TrackedEvent) {
  const color = useColor();
  return (
    <TrackedButton
      secondary
      font="fontRegular"
      titleStyle={{ color: color.settingTextButton }}
      buttonStyle={styles.button}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    marginTop: 10,
    marginHorizontal: 2 * variables.spacingExLarge,
    borderRadius: variables.borderRadius - 2,
  },
});
