/*
 * Draws a title with a switch beside it, and reports the whole row as one checkbox named by the
 * title. The caller holds the state: checked decides the colours, the side of the thumb and the
 * tick, while presses go out through onPress. A highlight, where useHighlight gives one, changes
 * the ground and the colour of a switch that is on.
 */
import { StyleSheet, View } from 'react-native';

import { TrackedTouchable } from '@/ui/buttons/TrackedTouchable';
import { Icon } from '@/ui/icons/Icon';
import { TextCustom } from '@/ui/text/TextCustom';
import type { FontSet } from '@/ui/theme/fonts';
import { HighlightContext, useHighlight } from '@/ui/theme/highlight';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';
import { useVariablesByTheme } from '@/ui/theme/variablesByTheme';

interface Props {
  title: string;
  font?: keyof FontSet;
  checked: boolean;
  onPress: () => void;
}

/** Something that is on or off; the whole box turns it. */
export function SwitchRow({ title, font, checked, onPress }: Props) {
  const color = useColor();
  const byTheme = useVariablesByTheme();
  const highlight = useHighlight({ onPress });
  // The theme decides spacing and borders. In the style list this comes after the fixed row style
  // and before the ground of the highlight, so the highlight can replace the background set here.
  const box = {
    marginBottom: byTheme.settingSpacingBetweenButtons,
    padding: byTheme.settingPaddingButtons,
    borderWidth: byTheme.settingBorderWidth,
    borderBottomWidth: byTheme.settingBorderBottomWidth,
    borderColor: color.settingRadioBorder,
    backgroundColor: color.settingRadioBg,
  };
  // The highlight colours the track only while it is on; when off, grey4 steps in for themes
  // without a colour of their own.
  const track = checked
    ? (highlight?.color ?? color.settingRadioSelected)
    : (color.settingRadioUnSelected ?? color.grey4);
  // Around the tick the highlight is set to undefined, because useIconColors would otherwise
  // replace the icon's colour with that of the highlight.
  return (
    <TrackedTouchable
      role="checkbox"
      aria-checked={checked}
      aria-label={title}
      onPress={onPress}
      style={[styles.row, box, highlight?.ground]}
    >
      <TextCustom font={font} style={[styles.title, { color: color.settingText }]}>
        {title}
      </TextCustom>
      <View style={[styles.track, checked && styles.on, { backgroundColor: track }]}>
        <View style={[styles.thumb, { backgroundColor: color.white }]}>
          <HighlightContext value={undefined}>
            {checked && (
              <Icon name="check-bold" size={15} color={highlight ? color.black : color.settingRadioSelected} />
            )}
          </HighlightContext>
        </View>
      </View>
    </TrackedTouchable>
  );
}

/**
 * The track leaves 52 - 2 * 2 = 48 across for a thumb of 27, so being on moves it by 21. Its
 * height of 31 less the padding is just the 27 of the thumb; change these together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: variables.spacingSmall, borderRadius: 4 },
  title: { flex: 1, fontSize: variables.fontSizeNormal + 3 },
  track: { flexDirection: 'row', width: 52, height: 31, padding: 2, borderRadius: 16 },
  on: { justifyContent: 'flex-end' },
  thumb: { alignItems: 'center', justifyContent: 'center', width: 27, height: 27, borderRadius: 14 },
});
