/*
 * Keeps the profile record of each member in memory and answers the requests that read or change
 * it, along with the lists of choices that its forms offer. Reading goes through profileNow and
 * writing through changeProfile, which other modules use too. The members of the start get sample
 * records when the module loads; for later ones a record is made from the account.
 */
import type { ProfileRecord } from '@/profile/member/myProfileTypes';

import { type Member, members, removeMember } from './data/members';
import { type Endpoints, Refusal } from './endpoints';
import { pollFor } from './measuringImpact';
import { write } from './realtime/documents';

/**
 * The question offers these texts, the answer is checked against them, and the demo member has the
 * first. The ids sent out are positions plus one, so a new entry belongs at the end if the old ids
 * are to stay.
 */
const accountTypes = ['I live with the condition', 'I care for somebody', 'I work in health care', 'Other'];
/**
 * The entry called exactly 'Other' is sent with isOther set, here as id 4.
 */
const genders = ['Woman', 'Man', 'Non-binary', 'Other'];
const ethnicities = ['Asian', 'Black', 'Hispanic', 'White', 'Other'];

/** Older applications are sent to the store. */
const oldestVersion = '1.0.0';

/** Of somebody who has just joined, and chosen a display name on the way. */
const newProfile = ({ password, ...user }: Member): Partial<ProfileRecord> => ({
  ...user,
  name: user.displayName,
  createDate: new Date().toISOString(),
  memberSince: new Date().toISOString(),
  userType: '',
  isNewUser: true,
  updatedDisplayName: true,
  isFirstSearch: true,
  closePinkPopupCC: false,
});

/**
 * Later spreads win over earlier ones, so the demo member's fields must come last. For everybody
 * else the condition is false, and spreading false adds nothing.
 */
const sampleProfile = (member: Member): Partial<ProfileRecord> => ({
  ...newProfile(member),
  createDate: '2024-03-11T09:30:00Z',
  memberSince: '2024-03-11T09:30:00Z',
  shortBio: 'I paint, badly &amp; happily.',
  userBirthday: Date.UTC(1958, 4, 17),
  updatedDisplayName: false,
  // The demo member has answered everything; the others have yet to.
  ...(member.userId === 1 && {
    userBackgroundPhotoUrl: '/media/articles/morning-walk.jpg',
    userGender: 'Woman',
    locationName: 'Larkhaven',
    placeId: 'place-larkhaven',
    userType: accountTypes[0],
    isNewUser: false,
    updatedDisplayName: true,
    isAdvisoryCouncil: true,
  }),
});

/**
 * Each record is a copy of the member's fields, so a later change to the member does not show here
 * unless changeProfile is called as well.
 */
const profiles = new Map(members.map((member) => [member.userId, sampleProfile(member)]));

/**
 * Somebody who joined after the start has no entry until the first change stores one.
 */
export const profileNow = (member: Member) => profiles.get(member.userId) ?? newProfile(member);

/** Keeps the changed fields, and gives them back. */
export const changeProfile = (member: Member, fields: Partial<ProfileRecord>) => {
  // Fields that are not named keep their value. A field named with undefined still overwrites the
  // old one.
  profiles.set(member.userId, { ...profileNow(member), ...fields });
  return fields;
};

/**
 * Versions are compared as text: '0.9.0' comes before '1.0.0' and asks for an upgrade, and so does
 * a request that names no version.
 */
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
    // The answer is the text itself, not its id: 'Other' is taken, 4 is refused.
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
