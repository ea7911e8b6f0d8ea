/*
 * Draws a card of thanks with the member's avatar, a link to the profile and a button to close.
 * While `myProfileReducer` is loading, a circle is drawn behind the avatar. The card saves nothing
 * and leaves its own removal to `onClose`.
 */
import { ImageBackground, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { navigate } from '@/navigation/NavigationService';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { LOADING_CIRCLE } from '@/ui/media/images';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import { styles } from './editAccountTypeStyles';
import { UserAvatar } from './UserAvatar';

/** Thanks the member for an answer, which may still be on its way. */
export function AccountTypeThanks({ onClose }: { onClose: () => void }) {
  const color = useColor();
  const isSaving = useAppSelector((state) => state.myProfileReducer.isLoading);
  // Closes the card as well, so that it does not wait there when the member comes back. The avatar
  // has its own press turned off, which leaves this link as the one way from here to the profile.
  const openProfile = () => {
    onClose();
    navigate('MyProfile');
  };
  return (
    <View style={[styles.thanks, { backgroundColor: color.newFeedThankCardBg }]}>
      <ImageBackground source={isSaving ? LOADING_CIRCLE : undefined} style={styles.photo}>
        <UserAvatar disableOnPress size={96} />
      </ImageBackground>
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
