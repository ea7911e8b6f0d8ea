/*
 * Takes the forms with which members change their photos and profile, and searches the places that
 * can be chosen there. Uploaded files are kept first, and their addresses then go into the profile
 * record together with the other fields. The display name and the photo are held by the member as
 * well as by the record, so both are changed here.
 */
import type { ProfileRecord } from '@/profile/member/myProfileTypes';

import type { Member } from './data/members';
import { type Call, type Endpoints, Refusal } from './endpoints';
import { keepUpload } from './media';
import { changeProfile, profileNow } from './profile';

/**
 * 'Marlow Bay' gets the id 'place-marlow-bay'. Only the first space is replaced, which is enough
 * for names of two words.
 */
const places = ['Larkhaven', 'Larkfield', 'Larksbury', 'Marlow Bay', 'Marlhill', 'Port Ashby', 'Port Ellery'].map(
  (name) => ({ id: `place-${name.toLowerCase().replace(' ', '-')}`, name }),
);

/** The address of a file that came with the form; without one the photo is to go. */
const photoOf = async (file: unknown) => (file instanceof File ? keepUpload(file) : '');

/**
 * Form fields arrive as text, hence the comparison with 'true'. Without that flag the present
 * address is given back, so the caller can merge the result either way.
 */
const changePhoto = async (member: Member, body: Call['body']) => {
  if (body.changedUserPhoto === 'true') member.userPhotoUrl = await photoOf(body.userPhoto);
  return { userPhotoUrl: member.userPhotoUrl };
};

/** The fields of the form, under the names of the record. */
const fieldsOf = (body: Call['body']): Partial<ProfileRecord> => ({
  userType: body.userType,
  displayName: body.displayName,
  name: body.displayName,
  shortBio: body.userShortBio,
  placeId: body.placeId,
  locationName: places.find(({ id }) => id === body.placeId)?.name ?? '',
  ...(body.userBirthday && { userBirthday: Date.parse(body.userBirthday) }),
  ...(body.userGender && { userGender: body.userGender, otherAnswerGender: body.otherAnswerGender ?? '' }),
  ...(body.userEthnicity && {
    userEthnicity: body.userEthnicity,
    otherAnswerEthnicity: body.otherAnswerEthnicity ?? '',
  }),
  updatedDisplayName: true,
});

/**
 * The search matches the beginning of a name in any case: 'lark' finds three places, and no text
 * finds all seven.
 */
export const profileForms: Endpoints = {
  'PUT /v2/users/photo/file': async ({ member, body }) => changeProfile(member, await changePhoto(member, body)),
  'PUT /v2/users/profile/file': async ({ member, body }) => {
    // Comes before the first change, so a refused form leaves the member as it was.
    if (!body.displayName) throw new Refusal('A display name is needed');
    member.displayName = body.displayName;
    const background = body.changedUserBackgroundPhoto && {
      userBackgroundPhotoUrl: await photoOf(body.userBackgroundPhoto),
    };
    // Both uploads are awaited before changeProfile reads the old record, so changes made
    // meanwhile are not lost.
    changeProfile(member, { ...fieldsOf(body), ...(await changePhoto(member, body)), ...background });
    return profileNow(member);
  },
  'GET /v2/users/search-locations': ({ query: { locationName = '' } }) =>
    places.filter(({ name }) => name.toLowerCase().startsWith(locationName.toLowerCase())),
};
