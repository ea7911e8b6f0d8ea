/*
 * Loads the member's profile and opens the editor once it is there, with a save button in the
 * header. The editor's hook holds the form and the photos, which are handed to the parts of the
 * page. The header is drawn by the navigator, outside this page, so the button reaches the current
 * form through a ref.
 */
import { useEffect, useLayoutEffect, useRef } from 'react';

import { t } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes';
import { useNav } from '@/navigation/useNav';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import { TrackedButton } from '@/ui/buttons/ButtonCustom';
import { ErrorReloadView } from '@/ui/layout/ErrorReloadView';
import { SafeView } from '@/ui/layout/SafeView';
import { SpinnerOverlay } from '@/ui/overlays/SpinnerOverlay';
import { useColor } from '@/ui/theme/useColor';

import type { ProfileRecord } from '../member/myProfileTypes';
import { useMyProfile } from '../member/useMyProfile';
import { EditProfileForm } from './EditProfileForm';
import { styles } from './editProfileStyles';
import { ProfilePhotos } from './ProfilePhotos';
import { useEditProfile } from './useEditProfile';

/** What was not loaded cannot be edited: saving would send it empty. */
export default function EditProfileInfoScreen({ route: { params } }: ScreenProps<'EditProfileInfo'>) {
  const { profile, isLoading, hasFailed, reload } = useMyProfile();
  // Checked before loading and failure, so that a reload does not take the form away while the
  // profile keeps its id. The editor is mounted only here, so its hook starts with a loaded
  // profile from the first render.
  if (profile.userId) return <LoadedProfile profile={profile} hasBorderDisplayName={!!params?.hasBorderDisplayName} />;
  return (
    <SafeView>
      {hasFailed && <ErrorReloadView onRefresh={reload} />}
      {isLoading && <SpinnerOverlay />}
    </SafeView>
  );
}

interface Props {
  profile: Partial<ProfileRecord>;
  hasBorderDisplayName: boolean;
}

function LoadedProfile({ profile, hasBorderDisplayName }: Props) {
  const { form, photos, setPhotos, choices } = useEditProfile(profile);
  useSaveButton(form.submit);
  // The mark on the name goes as soon as the name differs from the saved one, and returns if the
  // old name is typed again. A missing saved name compares as empty.
  return (
    <SafeView scrollAble scrollViewProps={{ contentContainerStyle: styles.page }}>
      <ProfilePhotos profile={profile} photos={photos} setPhotos={setPhotos} />
      <EditProfileForm
        form={form}
        choices={choices}
        hasBorderDisplayName={hasBorderDisplayName && form.values.name === (profile.displayName ?? '')}
      />
    </SafeView>
  );
}

/** Puts the button into the header once; it submits what the form holds when it is pressed. */
const useSaveButton = (submit: () => void) => {
  const { setOptions } = useNav();
  // The header button is built on mount and would otherwise keep the first `submit`, with the
  // values of the first render. Reading the ref at the press gets the one from the latest render.
  const latest = useRef(submit);
  useEffect(() => {
    // Written in an effect, so only a render that was really committed can replace the function.
    latest.current = submit;
  }, [submit]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useLayoutEffect(() => setOptions({ headerRight: () => <SaveButton onPress={() => latest.current()} /> }), []);
};

function SaveButton({ onPress }: { onPress: () => void }) {
  const color = useColor();
  return (
    <TrackedButton
      clear
      title={t('GLOBAL.SAVE')}
      font="fontMedium"
      eventAction={eventsAction.Profile.update_profile}
      eventCategory={actionCategory.Profile.update_profile}
      onPress={onPress}
      titleStyle={styles.saveText(color)}
      buttonStyle={styles.save(color)}
    />
  );
}
