/*
 * Lets a member choose, replace or remove the profile photo and sends that change by itself.
 * `useAvatar` holds the choice next to the photo that came with the route, and derives from both
 * what the page shows and whether there is anything to send. The picker only changes local state;
 * nothing reaches the server before the save button is pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes';
import { useNav } from '@/navigation/useNav';
import { useRequest } from '@/navigation/useRequest';
import { device } from '@/platform/device';
import { Picture } from '@/platform/Picture';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import { ButtonCustom, TrackedButton } from '@/ui/buttons/ButtonCustom';
import { Icon } from '@/ui/icons/Icon';
import { SafeView } from '@/ui/layout/SafeView';
import { ImagePickerCustom, optionsSelectAvatar, type PickedFile } from '@/ui/media/ImagePickerCustom';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { requestUpdateAvatarProfile } from '../member/myProfileActions';
import { photoForm } from './profileForm';

/** The new photo, null for the wish to have none; sent alone, without the rest of the profile. */
const useAvatar = (present?: string) => {
  const { goBack } = useNav();
  const { isLoading, send } = useRequest();
  const [avatar, setAvatar] = useState<PickedFile | null>();
  // Undefined means that nothing was picked yet. Removing counts only if there is a photo to
  // remove: null beside a present photo is sent, null without one is not.
  const isNothingNew = avatar === undefined || (avatar === null && !present);
  // The preview follows the choice: null hides the present photo although it still exists on the
  // server, a picked file shows itself, and without a choice the present photo stays.
  return {
    uri: avatar === null ? undefined : (avatar?.uri ?? present),
    // The picker reports a removal as a result with a flag; it becomes null here, the form that
    // the checks above rely on.
    choose: () => ImagePickerCustom.show(optionsSelectAvatar, (photo) => setAvatar(photo.isRemovePhoto ? null : photo)),
    // Presses are ignored while a request runs or when nothing is new. The page closes only on
    // success; after a failure it stays with its choice, so that saving can be tried again.
    save: () => {
      if (!isLoading && !isNothingNew) send(requestUpdateAvatarProfile, { form: photoForm(avatar) }, goBack);
    },
  };
};

export default function AddProfilePictureScreen({ route: { params } }: ScreenProps<'AddProfilePicture'>) {
  const color = useColor();
  const { uri, choose, save } = useAvatar(params?.userPhotoUrl);
  // Depends on the preview, not on the saved photo: once a photo is marked for removal, the title
  // invites to choose one from the device again.
  const title = t(uri ? 'ADD_PROFILE_PICTURE.CHOOSE_DIFFERENT_PHOTO' : 'ADD_PROFILE_PICTURE.CHOOSE_FROM_DEVICE');
  return (
    <SafeView scrollAble scrollViewProps={{ contentContainerStyle: styles.page }}>
      <ButtonCustom aria-label={title} onPress={choose} buttonStyle={styles.choice}>
        {uri ? (
          <Picture uri={uri} style={styles.photo} />
        ) : (
          <View style={[styles.photo, { backgroundColor: color.uploadPhotoIcon }]}>
            <Icon type="font-awesome" name="upload" size={95} color={color.grey6} />
          </View>
        )}
        <View style={styles.line}>
          <TextCustom style={{ color: color.uploadProfileLabel }}>{title}</TextCustom>
          <Icon name={uri ? 'upload-simple-bold' : 'devices-fill'} size={20} color={color.uploadProfileIcon} />
        </View>
      </ButtonCustom>
      <TextCustom>{t('ADD_PROFILE_PICTURE.EXTENSION_FILE')}</TextCustom>
      <TrackedButton
        aria-label={t('ADD_PROFILE_PICTURE.SAVE_AND_EXIT')}
        eventAction={eventsAction.Care.update}
        eventCategory={actionCategory.Care.update}
        eventParam={{ eventLabel: 'photo' }}
        onPress={save}
        buttonStyle={[styles.save, { backgroundColor: color.uploadProfileButton }]}
      >
        <Icon type="font-awesome" name="check-circle" size={22} color={color.white} />
        <TextCustom font="fontMedium" style={[styles.saveText, { color: color.white }]}>
          {t('ADD_PROFILE_PICTURE.SAVE_AND_EXIT')}
        </TextCustom>
      </TrackedButton>
    </SafeView>
  );
}

/**
 * Serves as width and height, and half of it as the radius, which makes a circle: 200 wide with a
 * radius of 100.
 */
const size = device.isTablet ? 300 : 200;

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: variables.spacingLarge,
    padding: variables.spacingDefault,
  },
  choice: { alignItems: 'center', gap: variables.spacingDefault },
  photo: { alignItems: 'center', justifyContent: 'center', width: size, height: size, borderRadius: size / 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: variables.spacingSmall },
  save: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: variables.spacingSmall,
    minHeight: 48,
    paddingHorizontal: variables.spacingLarge,
    borderRadius: variables.borderRadius,
  },
  saveText: { fontSize: variables.fontSizeMedium },
});
