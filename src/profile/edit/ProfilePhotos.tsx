/*
 * Shows the avatar and the background, each with a pencil button that opens the image picker. A
 * picked photo goes through `setPhotos` into the state of `useEditProfile` and is drawn at once in
 * place of the stored one. Nothing is sent from here; the photos wait there until the form is
 * saved.
 */
import { View } from 'react-native';

import { t } from '@/core/texts/translate';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { Icon } from '@/ui/icons/Icon';
import { Avatar } from '@/ui/media/Avatar';
import { CustomImage } from '@/ui/media/CustomImage';
import { ImagePickerCustom, optionsSelectAvatar, optionsSelectBackground } from '@/ui/media/ImagePickerCustom';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import type { ProfileRecord } from '../member/myProfileTypes';
import { styles } from './editProfileStyles';
import type { EditProfile } from './useEditProfile';

interface Props extends Pick<EditProfile, 'photos' | 'setPhotos'> {
  profile: Partial<ProfileRecord>;
}

/** The two photos of the profile, each with a pencil that offers another one. */
export function ProfilePhotos({ profile, photos, setPhotos }: Props) {
  const { avatar, background } = photos;
  // Null records the wish to have no avatar, undefined that nothing has changed. The source below
  // therefore tests for null first: `??` alone would bring the stored photo back after a removal.
  // The updater merges into the newest photos, so a background picked earlier is kept.
  const chooseAvatar = () =>
    ImagePickerCustom.show({ ...optionsSelectAvatar, title: null }, (photo) =>
      setPhotos((current) => ({ ...current, avatar: photo.isRemovePhoto ? null : photo })),
    );
  const chooseBackground = () =>
    ImagePickerCustom.show(optionsSelectBackground, (photo) => {
      // A removal is passed over, because `Photos` has no null for the background; only a new
      // picture changes the state.
      if (!photo.isRemovePhoto) setPhotos((current) => ({ ...current, background: photo }));
    });
  return (
    <>
      <TextCustom>{t('MY_PROFILE.CHANGE_PROFILE_PHOTO')}</TextCustom>
      <View style={styles.avatar}>
        <Avatar
          size={120}
          source={{ uri: avatar === null ? '' : (avatar?.uri ?? profile.userPhotoUrl) }}
          aria-label={t('MY_PROFILE.USER_AVATAR')}
        />
        <Pencil label={t('MY_PROFILE.CHANGE_PROFILE_PHOTO')} inset={0} onPress={chooseAvatar} />
      </View>
      <TextCustom>{t('MY_PROFILE.CHANGE_BACKGROUND_PHOTO')}</TextCustom>
      <View>
        <CustomImage
          source={{ uri: background?.uri ?? profile.userBackgroundPhotoUrl }}
          isShowBackground={false}
          containerStyle={styles.background}
          aria-label={t('MY_PROFILE.USER_BACKGROUND_PHOTO')}
        />
        <Pencil label={t('MY_PROFILE.CHANGE_BACKGROUND_PHOTO')} inset={10} onPress={chooseBackground} />
      </View>
    </>
  );
}

/**
 * The button is positioned absolutely, so the View around it is its frame and must hold nothing
 * but the photo. An inset of 0 puts it right in the corner of the avatar's box, 10 keeps it that
 * far inside the background's edges.
 */
function Pencil({ label, inset, onPress }: { label: string; inset: number; onPress: () => void }) {
  const color = useColor();
  return (
    <ButtonCustom
      aria-label={label}
      onPress={onPress}
      buttonStyle={[styles.pencil, { right: inset, bottom: inset, backgroundColor: color.white }]}
    >
      <Icon name="md-create" size={20} color={color.blackMirage} />
    </ButtonCustom>
  );
}
