/*
 * Draws one centred sentence with two links, each opening its own page.
 */
import { t } from '@/core/texts/translate';
import { navigate } from '@/navigation/NavigationService';
import { TextCustom } from '@/ui/text/TextCustom';
import { signInFont } from '@/ui/theme/fonts';
import { useColor } from '@/ui/theme/useColor';

import { styles } from '../login/loginStyles';

/** What a member agrees to by signing up. */
export function PolicySentence() {
  const color = useColor('default');
  // The links are nested texts, so they wrap with the sentence. The no-break space ties the first
  // link to the word before it; JSX drops the line breaks between the other parts, so their
  // spacing must come from the translations.
  return (
    <TextCustom fontFamilyCustom={signInFont} style={{ color: color.dark, textAlign: 'center' }}>
      {t('PRIVATE_POLICY.MESSAGE').concat('\u00a0')}
      <TextCustom onPress={() => navigate('LicenseAgreement')} style={styles.link(color)}>
        {t('PRIVATE_POLICY.LICENSE')}
      </TextCustom>
      {t('PRIVATE_POLICY.AND')}
      <TextCustom onPress={() => navigate('PrivacyPolicy')} style={styles.link(color)}>
        {t('PRIVATE_POLICY.PRIVATE')}
      </TextCustom>
    </TextCustom>
  );
}
