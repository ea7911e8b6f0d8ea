/*
 * Keeps the member's own profile together with the lists of choices for member type, gender and
 * ethnicity. Each handler returns just the fields that change, and the rest of the slice stays. A
 * request sets a loading flag, and its success or failure clears it again. The state of the
 * profile is read from `response` itself: `useMyProfile` tells from it whether the profile is
 * there, on its way or missing.
 */
import type { AppUpgradeInfo } from '@/core/session/appUpgrade';
import { createSliceReducer } from '@/core/store/reducer';

import * as actions from './myProfileActions';
import type { AccountTypeQuestion, EthnicityOption, GenderOption, ProfileRecord } from './myProfileTypes';

interface MyProfileState extends Omit<AppUpgradeInfo, 'onboardingPollId'> {
  /**
   * Three cases matter: with a `userId` the profile is there, with a `userPhotoUrl` of -1 and no
   * `userId` it is loading, and with neither it is missing.
   */
  response: Partial<ProfileRecord>;
  error?: Error;
  /** A request about the profile or the member type runs. */
  isLoading: boolean;
  /** The display name is missing, or holds more than letters, digits and spaces. */
  isEmptyOrInvalidName: boolean;
  accountType: AccountTypeQuestion[];
  gender: GenderOption[];
  isLoadingGender: boolean;
  ethnicity: EthnicityOption[];
  isLoadingEthnicity: boolean;
  /**
   * Kept apart from `error`, so it can be reset without touching the errors of the profile.
   */
  errorUpdateRelatedResourceBtn?: Error;
}

const initial: MyProfileState = {
  response: {},
  isLoading: false,
  isEmptyOrInvalidName: false,
  accountType: [],
  gender: [],
  isLoadingGender: false,
  ethnicity: [],
  isLoadingEthnicity: false,
  msgUpgradeApp: '',
  upgradeApp: false,
  title: '',
  suggestions: [],
};

/**
 * A missing name becomes '' and fails, since the pattern asks for at least one character. "June 2"
 * passes and "June-May" doesn't.
 */
const isEmptyOrInvalid = (name = '') => !/^[a-z\d ]+$/i.test(name);

export const myProfileReducer = createSliceReducer(initial, (on) => {
  // A profile that is there stays until the new one has come.
  on(actions.requestFetchMyProfile, ({ response }) => ({
    isLoading: true,
    response: response.userId ? response : { userPhotoUrl: -1 },
  }));
  // `onboardingPollId` is taken out here because the slice doesn't hold it. The new profile
  // replaces the old one whole, so fields the server no longer sends are gone.
  on(actions.fetchMyProfileSuccess, (_, { payload, updateAppInfo: { onboardingPollId, ...appInfo } }) => ({
    ...appInfo,
    isLoading: false,
    response: { userPhotoUrl: -1, ...payload },
    isEmptyOrInvalidName: isEmptyOrInvalid(payload.displayName),
  }));
  // Without a profile there is no error either: the next screen that needs one asks again.
  on(actions.fetchMyProfileFailed, ({ response }) => ({ isLoading: false, response: response.userId ? response : {} }));

  on([actions.requestUpdateAvatarProfile, actions.requestUpdateProfileInfo], () => ({
    isLoading: true,
    error: undefined,
  }));
  on([actions.updateAvatarFailed, actions.updateProfileInfoFailed], (_, { payload }) => ({
    isLoading: false,
    error: payload.error,
  }));
  // Merged over the profile, unlike a fetched one: fields that the reply doesn't name keep their
  // value.
  on(actions.updateAvatarSuccess, ({ response }, { payload }) => ({
    isLoading: false,
    response: { ...response, ...payload },
  }));
  // What the server does not name any more, the member no longer has.
  on(actions.updateProfileInfoSuccess, ({ response: { name, displayName, userPhotoUrl, ...rest } }, { payload }) => ({
    isLoading: false,
    response: {
      ...rest,
      ...('name' in payload && { name, displayName }),
      ...('userPhotoUrl' in payload && { userPhotoUrl }),
      ...payload,
      isCompleteOnboarding: true,
    },
    isEmptyOrInvalidName: isEmptyOrInvalid(payload.displayName),
  }));

  // The old choices go at once, so after a failure the list is empty.
  on(actions.getAccountType, () => ({ isLoading: true, accountType: [] }));
  on(actions.getAccountTypeSuccess, (_, { payload }) => ({ isLoading: false, error: undefined, accountType: payload }));
  on(actions.updateAccountTypeAction, () => ({ isLoading: true, error: undefined }));
  on(actions.updateAccountTypeSuccess, ({ response }, { payload }) => ({
    isLoading: false,
    error: undefined,
    response: { ...response, userType: payload.answer },
  }));
  // `response` isn't touched, so a refused answer leaves the member type as it was.
  on([actions.getAccountTypeFail, actions.updateAccountTypeFail], (_, { payload }) => ({
    isLoading: false,
    error: payload.error,
  }));

  on(actions.getGender, () => ({ isLoadingGender: true, error: undefined, gender: [] }));
  on(actions.getGenderSuccess, (_, { payload }) => ({ isLoadingGender: false, gender: payload }));
  // Gender and ethnicity share `error`, and the first failure wins: if gender fails and then
  // ethnicity, the gender error stays. Asking for either list again clears it.
  on(actions.getGenderFailure, ({ error }, { payload }) => ({
    isLoadingGender: false,
    error: error ?? payload.error,
  }));
  on(actions.getEthnicity, () => ({ isLoadingEthnicity: true, error: undefined, ethnicity: [] }));
  on(actions.getEthnicitySuccess, (_, { payload }) => ({ isLoadingEthnicity: false, ethnicity: payload }));
  on(actions.getEthnicityFailure, ({ error }, { payload }) => ({
    isLoadingEthnicity: false,
    error: error ?? payload.error,
  }));

  // Setting the flag here spares another fetch of the profile.
  on(actions.updateRelatedResourceBtnSuccess, ({ response }) => ({
    response: { ...response, closePinkPopupCC: true },
  }));
  on(actions.updateRelatedResourceBtnFailure, (_, { payload }) => ({ errorUpdateRelatedResourceBtn: payload.error }));
  on(actions.updateRelatedResourceBtnResetError, () => ({ errorUpdateRelatedResourceBtn: undefined }));
});
