/*
 * Shows two centred texts under a dividing line in the serith edition, and by default nothing. The
 * component is picked once, when the module loads, so a page can render the export without asking
 * for the edition itself.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { functionByProject } from '@/core/config/editions';
import { t } from '@/core/texts/translate';
import { TextCustom } from '@/ui/text/TextCustom';
import { signInFont } from '@/ui/theme/fonts';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

function Disclaimer() {
  // Naming the default theme keeps the text and the dividing line in the same colours whatever
  // theme the member uses.
  const color = useColor('default');
  const ink = { color: color.dark };
  return (
    <View style={[styles.box, { borderTopColor: color.gray2 }]}>
      <TextCustom fontFamilyCustom={signInFont} style={[styles.support, ink]}>
        {t('MORVANE_DISCLAIMER.SUPPORT_FROM')}
      </TextCustom>
      <TextCustom fontFamilyCustom={signInFont} style={[styles.centred, ink]}>
        {t('MORVANE_DISCLAIMER.MORVANE_INTRODUCE')}
      </TextCustom>
    </View>
  );
}

/** What the sponsor of an edition has to declare. */
export const MorvaneDisclaimer = functionByProject<ComponentType>({ base: () => null, serith: Disclaimer });

const styles = StyleSheet.create({
  box: { gap: variables.spacingLarge, paddingTop: variables.spacingLarge, borderTopWidth: 1 },
  support: { fontSize: variables.fontSizeMedium, textAlign: 'center' },
  centred: { textAlign: 'center' },
});
