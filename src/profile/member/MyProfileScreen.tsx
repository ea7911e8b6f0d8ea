/*
 * Draws the member's own profile from what `useMyProfile` gives: the pictures with the edit
 * button, then the name, and the facts below. A failed load puts a reload view in place of the
 * name, while a running one only lays a spinner over the page. `isUnfilled` decides whether the
 * location and the facts are shown at all.
 */
import { ScrollView, View } from 'react-native';

import { t } from '@/core/texts/translate';
import { convertDateType, format } from '@/core/utils/dates';
import { navigate } from '@/navigation/NavigationService';
import { Picture } from '@/platform/Picture';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { Icon } from '@/ui/icons/Icon';
import { ErrorReloadView } from '@/ui/layout/ErrorReloadView';
import { Avatar } from '@/ui/media/Avatar';
import { SpinnerOverlay } from '@/ui/overlays/SpinnerOverlay';
import { decodeString } from '@/ui/text/decodeString';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import { avatarSize, styles } from './myProfileStyles';
import type { ProfileRecord } from './myProfileTypes';
import { factsOf, isUnfilled } from './profileFacts';
import { useMyProfile } from './useMyProfile';

/**
 * Partial, because the page is also drawn while the profile is loading or has failed; each part
 * below has to cope with missing fields.
 */
type Props = { profile: Partial<ProfileRecord> };

export default function MyProfileScreen() {
  const { profile, isLoading, hasFailed, reload } = useMyProfile();
  // The spinner stands outside the ScrollView, so it does not scroll with the content. A failure
  // takes away `Identity` alone: the pictures stay, and so do the facts if the profile at hand is
  // filled.
  return (
    <>
      <ScrollView>
        <Pictures profile={profile} />
        <View style={styles.content}>
          {hasFailed ? <ErrorReloadView onRefresh={reload} /> : <Identity profile={profile} />}
          {!isUnfilled(profile) && <AboutMe profile={profile} />}
        </View>
      </ScrollView>
      {isLoading && <SpinnerOverlay />}
    </>
  );
}

function Pictures({ profile: { userPhotoUrl, userBackgroundPhotoUrl } }: Props) {
  const color = useColor();
  // Undefined means that the profile has not arrived, so it does not count as having no photo. A
  // plain `!userPhotoUrl` would show the cross during the load as well.
  const hasNoPhoto = userPhotoUrl === '' || userPhotoUrl === null;
  // `Picture` is mounted only when there is an address; the frame around it has the same style and
  // carries the label, so the space and its name stay without a background.
  return (
    <View style={styles.background(color)}>
      <View role="img" aria-label={t('MY_PROFILE.USER_BACKGROUND_PHOTO')} style={styles.picture}>
        {userBackgroundPhotoUrl ? <Picture uri={userBackgroundPhotoUrl} style={styles.picture} /> : null}
      </View>
      <ButtonCustom
        aria-label={t('MY_PROFILE.EDIT_PROFILE')}
        accessibilityHint={t('GLOBAL.NAVIGATE_TO_SCREEN', { s: t('MY_PROFILE.EDIT_TITLE') })}
        onPress={() => navigate('EditProfileInfo')}
        buttonStyle={styles.edit(color)}
      >
        <Icon name="note-pencil" size={18} color={color.textColor} />
        <TextCustom font="fontMedium">{t('MY_PROFILE.EDIT_PROFILE')}</TextCustom>
      </ButtonCustom>
      <View style={styles.avatar(color)}>
        <Avatar
          size={avatarSize}
          source={{ uri: userPhotoUrl }}
          icon={hasNoPhoto ? 'x-circle-fill' : undefined}
          aria-label={t('MY_PROFILE.USER_AVATAR')}
        />
      </View>
    </View>
  );
}

/**
 * `isUnfilled` gets a profile put together again from `rest` and two of the fields taken out here.
 * `userName` and `createDate` are not put back, so a rule there that reads them would need them
 * added to that object.
 */
function Identity({ profile: { displayName, userName, createDate, locationName, ...rest } }: Props) {
  const color = useColor();
  const ink = { color: color.myProfileText };
  // `||` and not `??`, so that an empty display name gives way too: with "" and the user name
  // "june58" the heading is "june58".
  const name = displayName || userName;
  return (
    <>
      {name && (
        <TextCustom role="heading" font="fontMedium" style={[styles.name, { color: color.myProfileLabel }]}>
          {name}
        </TextCustom>
      )}
      {createDate && (
        <TextCustom style={ink}>
          {t('MY_PROFILE.MEMBER_SINCE', { d: convertDateType(createDate, format.monthYearFormat) })}
        </TextCustom>
      )}
      {locationName && !isUnfilled({ displayName, locationName, ...rest }) && (
        <View accessible aria-label={`${t('MY_PROFILE.LOCATION_PLACEHOLDER')}: ${locationName}`} style={styles.place}>
          <Icon name="map-pin" size={18} color={color.myProfileText} />
          <TextCustom style={ink}>{locationName}</TextCustom>
        </View>
      )}
    </>
  );
}

/**
 * Texts of the profile may hold entities, so they are decoded as they are drawn: the bio by the
 * `decode` prop, the facts by `decodeString`. "Arts &amp; crafts" is then read as "Arts & crafts".
 * The stored text stays as it came.
 */
function AboutMe({ profile }: Props) {
  const color = useColor();
  const ink = { color: color.myProfileText };
  // A fact without a value is left out together with its label. The label is also the key of its
  // row, so no two facts from `factsOf` may share one.
  return (
    <>
      <TextCustom role="heading" font="fontBold" style={[styles.about, { color: color.myProfileLabel }]}>
        {t('MY_PROFILE.ABOUT_ME')}
      </TextCustom>
      {profile.shortBio ? (
        <>
          <TextCustom font="fontBold" style={ink}>
            {t('MY_PROFILE.BIO')}
          </TextCustom>
          <TextCustom decode style={[styles.bio, ink]}>
            {profile.shortBio}
          </TextCustom>
        </>
      ) : null}
      {factsOf(profile).map(({ label, value }) =>
        value ? (
          <TextCustom key={label} style={[styles.fact, ink]}>
            <TextCustom font="fontBold">{label.concat(': ')}</TextCustom>
            {decodeString(value)}
          </TextCustom>
        ) : null,
      )}
    </>
  );
}
