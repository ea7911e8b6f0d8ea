import type { ProfileRecord } from '@/profile/member/myProfileTypes';

import { type Member, members, removeMember } from './data/members';
import { type Endpoints, Refusal } from './endpoints';
import { pollFor } from './measuringImpact';
import { write } from './realtime/documents';

const accountTypes = ['I live with the condition', 'I care for somebody', 'I work in health care', 'Other'];
const genders = ['Woman', 'Man', 'Non-binary', 'Other'];
const ethnicities = ['Asian', 'Black', 'Hispanic', 'White', 'Other'];

/** Older applications are sent to the store. */
const oldestVersion = '1.0.0';

const profileOf = ({ password, ...user }: Member): Partial<ProfileRecord> => ({
  ...user,
  name: user.displayName,
  createDate: '2024-03-11T09:30:00Z',
  memberSince: '2024-03-11T09:30:00Z',
  shortBio: 'I paint, badly &amp; happily.',
  userBirthday: Date.UTC(1958, 4, 17),
  userBackgroundPhotoUrl: user.userId === 1 ? '/media/articles/morning-walk.jpg' : '',
  userGender: user.userId === 1 ? 'Woman' : '',
  locationName: user.userId === 1 ? 'Larkhaven' : '',
  placeId: user.userId === 1 ? 'place-larkhaven' : '',
  // The demo member has answered everything; the others are new.
  userType: user.userId === 1 ? accountTypes[0] : '',
  isNewUser: user.userId !== 1,
  updatedDisplayName: user.userId === 1,
  isAdvisoryCouncil: user.userId === 1,
  isFirstSearch: true,
  closePinkPopupCC: false,
});

const profiles = new Map(members.map((member) => [member.userId, profileOf(member)]));
/** Keeps the changed fields, and gives them back. */
export const changeProfile = ({ userId }: Member, fields: Partial<ProfileRecord>) => {
  profiles.set(userId, { ...profiles.get(userId), ...fields });
  return fields;
};

export const profileNow = ({ userId }: Member) => profiles.get(userId);

export const profile: Endpoints = {
  'GET /v2/users/me': ({ member, query }) => ({
    user: profileNow(member),
    displayNameTakeFromEmail: false,
    upgradeApp: (query.appVersion ?? '') < oldestVersion,
    msgUpgradeApp: 'This version of {{app_name}} is too old. Please get the new one.',
    title: 'What would you like to know?',
    suggestions: ['eye drops', 'reading aids', 'sleep'],
    onboardingPollId: pollFor(member) ?? -1,
  }),

  'DELETE /v2/users/me/remove': ({ member }) => {
    removeMember(member);
    write({ 'events/deleted': { userId: member.userId } });
    return { userId: member.userId };
  },
  'POST /v2/users/report-issues': ({ body }) => {
    if (!body.mobile || !body.content) throw new Refusal('Nothing was reported');
    return 'received';
  },

  'GET /v2/articles/account-type-question': () => [
    {
      question: { questionId: 900 },
      questionValidAnswers: accountTypes.map((questionValidAnswer, index) => ({
        questionValidAnswerId: index + 1,
        questionValidAnswer,
      })),
    },
  ],
  'POST /v2/polling/account-type/answer': ({ member, body }) => {
    if (!accountTypes.includes(body.answer)) throw new Refusal('Please choose one of the answers');
    changeProfile(member, { userType: body.answer });
    return { answer: body.answer };
  },

  'GET /v2/users/user-genders': () =>
    genders.map((genderName, index) => ({ genderId: index + 1, genderName, isOther: genderName === 'Other' })),
  'GET /v2/users/user-ethnicities': () =>
    ethnicities.map((ethnicityName, index) => ({
      ethnicityId: index + 1,
      ethnicityName,
      isOther: ethnicityName === 'Other',
    })),
  'GET /v2/users/close-pink-popup-on-community-chat': ({ member }) => changeProfile(member, { closePinkPopupCC: true }),
};
