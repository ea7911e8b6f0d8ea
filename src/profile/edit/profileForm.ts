import { apiVersion } from '@/core/config/apiVersion';
import { t } from '@/core/texts/translate';
import { convertDateType, format } from '@/core/utils/dates';
import type { PickedFile } from '@/ui/media/ImagePickerCustom';
import { decodeString } from '@/ui/text/decodeString';

import type { PlaceSuggestion, ProfileForm, ProfileRecord } from '../member/myProfileTypes';

/** One of the choices of a list; `isOther` asks for words of the member's own. */
export interface Choice {
  id: number;
  name: string;
  isOther: boolean;
}

/** Null stands for the wish to have no photo, undefined for no change. */
export interface Photos {
  avatar?: PickedFile | null;
  background?: PickedFile;
}

export interface ProfileValues {
  name: string;
  shortBio: string;
  userType: string;
  dateOfBirth?: Date;
  gender: string;
  otherAnswerGender: string;
  ethnicity: string;
  otherEthnicity: string;
  /** Without an id it was typed, but not chosen from the list. */
  location: Partial<PlaceSuggestion>;
}

export const valuesOf = (profile: Partial<ProfileRecord>): ProfileValues => ({
  name: profile.displayName ?? '',
  shortBio: decodeString(profile.shortBio ?? ''),
  userType: profile.userType ?? '',
  dateOfBirth: typeof profile.userBirthday === 'number' ? new Date(profile.userBirthday) : undefined,
  gender: profile.userGender ?? '',
  otherAnswerGender: profile.otherAnswerGender ?? '',
  ethnicity: profile.userEthnicity ?? '',
  otherEthnicity: profile.otherAnswerEthnicity ?? '',
  location: { id: profile.placeId ?? '', name: profile.locationName ?? '' },
});

const choiceOf = (choices: Choice[], chosen: string) => choices.find(({ name }) => name === chosen);

/** While the choices are not known, the name tells. */
export const asksForWords = (choices: Choice[], chosen: string) =>
  choiceOf(choices, chosen)?.isOther ?? chosen === t('GLOBAL.OTHER');

const fileOf = ({ uri, mimeType = '', fileName }: PickedFile) => ({ uri, type: mimeType, name: fileName });

/** The choice by its number, its name and, where it asks for them, the member's own words. */
const answerOf = (field: string, chosen: string, choices: Choice[]) => {
  const choice = choiceOf(choices, chosen);
  return choice ? { [`${field}Id`]: choice.id, [field]: choice.name } : {};
};
const wordsOf = (field: string, words: string, choice?: Choice) => (choice?.isOther ? { [field]: words.trim() } : {});

/** What is sent when the member saves, in the order that the server expects. */
export const toProfileForm = (
  values: ProfileValues,
  { shortBio = '' }: Partial<ProfileRecord>,
  { genders, ethnicities }: { genders: Choice[]; ethnicities: Choice[] },
  { avatar, background }: Photos,
): ProfileForm => ({
  userType: values.userType,
  displayName: values.name.trim(),
  // A text that was not touched goes back as it came, entities and all.
  userShortBio: (values.shortBio === decodeString(shortBio) ? shortBio : values.shortBio).trim(),
  placeId: values.location.id ?? '',
  ...(values.dateOfBirth && { userBirthday: convertDateType(values.dateOfBirth, format.birthdayFormat) }),
  versionAPI: apiVersion.apiUpdateProfileInfo,
  ...answerOf('userGender', values.gender, genders),
  ...answerOf('userEthnicity', values.ethnicity, ethnicities),
  ...wordsOf('otherAnswerGender', values.otherAnswerGender, choiceOf(genders, values.gender)),
  ...wordsOf('otherAnswerEthnicity', values.otherEthnicity, choiceOf(ethnicities, values.ethnicity)),
  ...photoForm(avatar),
  ...(background && { changedUserBackgroundPhoto: true, userBackgroundPhoto: fileOf(background) }),
});

/** A new photo, or the wish to have none; nothing while it stays. */
export const photoForm = (avatar?: PickedFile | null): ProfileForm =>
  avatar === undefined ? {} : { changedUserPhoto: true, ...(avatar && { userPhoto: fileOf(avatar) }) };

const tracked = [
  'name',
  'shortBio',
  'location',
  'dateOfBirth',
  'gender',
  'ethnicity',
  'otherAnswerGender',
  'otherEthnicity',
  'userType',
] as const;

/** Tells the analytics which fields have changed: "(name, shortBio, photo)". */
export const changesOf = (values: ProfileValues, before: ProfileValues, { avatar }: Photos) => {
  const changed = tracked.filter((field) => JSON.stringify(values[field]) !== JSON.stringify(before[field]));
  const names = changed.map((field) => `${field === 'userType' ? 'member_type' : field}, `);
  return `(${names.join('')}${avatar === undefined ? '' : 'photo'})`;
};
