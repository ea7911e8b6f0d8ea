import { View } from 'react-native';

import { t } from '@/core/texts/translate';
import { navigate } from '@/navigation/NavigationService';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import { styles } from './editAccountTypeStyles';

/** Thanks the member for an answer, which may still be on its way. */
export function AccountTypeThanks({ onClose }: { onClose: () => void }) {
  const color = useColor();
  const openProfile = () => {
    onClose();
    navigate('MyProfile');
  };
  return (
    <View style={[styles.thanks, { backgroundColor: color.newFeedThankCardBg }]}>
      <TextCustom role="status" font="fontMedium" style={styles.heading}>
        {t('MY_PROFILE.THANKS')}
      </TextCustom>
      <TextCustom onPress={openProfile} style={styles.link(color)}>
        {t('MY_PROFILE.SEE_ALL_INFO')}
      </TextCustom>
      <ButtonCustom secondary title={t('GLOBAL.CLOSE')} onPress={onClose} buttonStyle={styles.save} />
    </View>
  );
}
