import { t } from '@/core/texts/translate';
import { dayjs } from '@/platform/dates';

import type { ProfileRecord } from './myProfileTypes';

type Profile = Partial<ProfileRecord>;

/** "68 years old"; a birthday is a day, the same one everywhere. */
export const ageOf = (birthday: unknown) => {
  if (typeof birthday !== 'number') return undefined;
  const years = Math.max(0, dayjs().diff(dayjs.utc(birthday).format('YYYY-MM-DD'), 'year'));
  return `${years} ${t('MY_PROFILE.YEAR_OLD', { count: years })}`;
};

/** The member has told nothing of themselves yet: the name is none, or only their address. */
export const isUnfilled = ({ displayName, shortBio, locationName, userType, userPrimaryEmail }: Profile) =>
  (!displayName && !shortBio && !locationName && !userType) || (!!userPrimaryEmail && userPrimaryEmail === displayName);

/** What the page tells line by line; a line without a value is left out. */
export const factsOf = (profile: Profile) => [
  { label: t('MY_PROFILE.AGE'), value: ageOf(profile.userBirthday) },
  { label: t('MY_PROFILE.GENDER'), value: profile.userGender && (profile.otherAnswerGender || profile.userGender) },
  {
    label: t('MY_PROFILE.ETHNICITY'),
    value: profile.userEthnicity && (profile.otherAnswerEthnicity || profile.userEthnicity),
  },
  { label: t('MY_PROFILE.ACCOUNT_TYPE'), value: profile.userType },
  { label: t('MY_PROFILE.EMAIL'), value: profile.displayName && profile.userPrimaryEmail },
];
