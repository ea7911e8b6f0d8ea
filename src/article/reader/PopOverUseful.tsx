/*
 * Draws a speech bubble with a question and a button to dismiss it. It holds no state: the parent
 * decides when it is shown and learns of the dismissal through onPressClose.
 */
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translate';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

/** Points to the button below and asks whether the article was useful. */
export function PopOverUseful({ onPressClose }: { onPressClose: () => void }) {
  const color = useColor();
  // Shared by the bubble and its pointer, which look like one shape only while their colours
  // match.
  const ground = { backgroundColor: color.infoDisclaimerBg };
  return (
    <View>
      <View style={[styles.bubble, ground]}>
        <TextCustom style={[styles.text, { color: color.infoDisclaimerText }]}>
          {t('POPOVER_USEFUL.WAS_USEFUL')}
        </TextCustom>
        <ButtonCustom
          title={t('POPOVER_USEFUL.GOT_IT')}
          font="fontMedium"
          onPress={onPressClose}
          buttonStyle={[styles.button, { backgroundColor: color.white }]}
          titleStyle={{ color: color.infoDisclaimerBtnText, fontSize: variables.fontSizeNormal }}
        />
      </View>
      <View style={[styles.pointer, ground]} />
    </View>
  );
}

/**
 * The pointer is a 15 by 15 square turned by 45 degrees. The margin of -8 pulls about half of it
 * over the bubble, so only the lower corner sticks out, by about 10.
 */
const styles = StyleSheet.create({
  bubble: { gap: 6, padding: 15, borderRadius: variables.borderRadius },
  text: { fontSize: variables.fontSizeNormal + 1 },
  button: { alignSelf: 'flex-end', minHeight: 0, paddingHorizontal: 20, paddingVertical: 10, borderRadius: 15 },
  pointer: { width: 15, height: 15, marginTop: -8, marginStart: 9, transform: [{ rotate: '45deg' }] },
});
