import type { FormFile } from '@/platform/files';

/** The member's own profile. What else the server sends with it is kept as it comes. */
export interface ProfileRecord {
  userId: number;
  userName: string;
  displayName: string;
  name: string;
  userPrimaryEmail: string;
  /** -1 while the profile loads. */
  userPhotoUrl: string | -1;
  userBackgroundPhotoUrl: string;
  createDate: string;
  memberSince: string;
  /** May hold entities such as "&amp;". */
  shortBio: string;
  /** Milliseconds; anything else counts as no birthday. */
  userBirthday: number;
  userGender: string;
  otherAnswerGender: string;
  userEthnicity: string;
  otherAnswerEthnicity: string;
  locationName: string;
  placeId: string;
  /** The member's own answer to the member type question; empty before. */
  userType: string;
  isAdvisoryCouncil: boolean;
  isNewUser: boolean;
  updatedDisplayName: boolean;
  isFirstSearch: boolean;
  closePinkPopupCC: boolean;
  isCompleteOnboarding: boolean;
  displayNameTakeFromEmail: boolean;
}

/** The question which member type somebody is, with its choices. */
export interface AccountTypeQuestion {
  question: { questionId: number };
  questionValidAnswers: { questionValidAnswerId: number; questionValidAnswer: string }[];
}

export interface AccountTypeAnswer {
  answer: string;
  questionId: number;
}

/** `isOther` asks for words of the member's own. */
export interface GenderOption {
  genderId: number;
  genderName: string;
  isOther: boolean;
}

export interface EthnicityOption {
  ethnicityId: number;
  ethnicityName: string;
  isOther: boolean;
}

/** A place as the search for places knows it. */
export interface PlaceSuggestion {
  id: string;
  name: string;
}

/** What is sent as a form: texts, flags and files. */
export type ProfileForm = Record<string, string | number | boolean | FormFile>;
