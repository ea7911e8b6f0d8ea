/*
 * Defines the actions through which screens, saga and reducer deal with the member's own profile.
 * Most come in threes: a request that a screen dispatches, a success that carries the server's
 * data to the reducer, and a failure that carries the error. The two requests that send a form,
 * and the search for places, take callbacks as well, so the screen that asked hears of the result
 * directly.
 */
import { actionTypes } from '@/core/actions/actionTypes';
import type { AppUpgradeInfo } from '@/core/session/appUpgrade';
import { createAction, payload } from '@/core/store/action';
import type { Callbacks } from '@/core/store/request';

import type {
  AccountTypeAnswer,
  AccountTypeQuestion,
  EthnicityOption,
  GenderOption,
  PlaceSuggestion,
  ProfileForm,
  ProfileRecord,
} from './myProfileTypes';

/**
 * One payload shape for the failures, so the reducer can handle several of them with the same
 * function.
 */
const failure = payload<{ error: Error }>();

export const requestFetchMyProfile = createAction(actionTypes.FETCH_MY_PROFILE_REQUEST);
/**
 * The upgrade info travels beside the payload, not in it: the reducer spreads it over the slice
 * itself and puts the profile under `response`.
 */
export const fetchMyProfileSuccess = createAction(
  actionTypes.FETCH_MY_PROFILE_SUCCESS,
  (payload: Partial<ProfileRecord>, updateAppInfo: AppUpgradeInfo) => ({ payload, updateAppInfo }),
);
export const fetchMyProfileFailed = createAction(actionTypes.FETCH_MY_PROFILE_FAILED, failure);

type FormRequest = { form: ProfileForm } & Callbacks<Partial<ProfileRecord>>;

/** A new photo, or none any more. */
export const requestUpdateAvatarProfile = createAction(actionTypes.UPDATE_MY_AVATAR_REQUEST, payload<FormRequest>());
/**
 * The reply may name just some fields; the reducer lays them over the profile it has.
 */
export const updateAvatarSuccess = createAction(
  actionTypes.UPDATE_MY_AVATAR_SUCCESS,
  payload<Partial<ProfileRecord>>(),
);
export const updateAvatarFailed = createAction(actionTypes.UPDATE_MY_AVATAR_FAILED, failure);

export const requestUpdateProfileInfo = createAction(actionTypes.UPDATE_PROFILE_INFO_REQUEST, payload<FormRequest>());
export const updateProfileInfoSuccess = createAction(
  actionTypes.UPDATE_PROFILE_INFO_SUCCESS,
  payload<Partial<ProfileRecord>>(),
);
export const updateProfileInfoFailed = createAction(actionTypes.UPDATE_PROFILE_INFO_FAILED, failure);

/**
 * It has no success or failure action: the places go to the callbacks and leave the profile slice
 * untouched.
 */
export const searchLocation = createAction(
  actionTypes.SEARCH_LOCATION,
  payload<{ searchName: string } & Callbacks<PlaceSuggestion[]>>(),
);

export const getAccountType = createAction(actionTypes.GET_ACCOUNT_TYPE);
export const getAccountTypeSuccess = createAction(
  actionTypes.GET_ACCOUNT_TYPE_SUCCESS,
  payload<AccountTypeQuestion[]>(),
);
export const getAccountTypeFail = createAction(actionTypes.GET_ACCOUNT_TYPE_FAIL, failure);

export const updateAccountTypeAction = createAction(actionTypes.UPDATE_ACCOUNT_TYPE, payload<AccountTypeAnswer>());
/**
 * The reducer takes the new member type from this `answer`, which is the server's reply and not
 * the text the screen sent.
 */
export const updateAccountTypeSuccess = createAction(
  actionTypes.UPDATE_ACCOUNT_TYPE_SUCCESS,
  payload<{ answer: string }>(),
);
export const updateAccountTypeFail = createAction(actionTypes.UPDATE_ACCOUNT_TYPE_FAIL, failure);

export const getGender = createAction(actionTypes.MY_PROFILE_GET_GENDER);
export const getGenderSuccess = createAction(actionTypes.MY_PROFILE_GET_GENDER_SUCCESS, payload<GenderOption[]>());
export const getGenderFailure = createAction(actionTypes.MY_PROFILE_GET_GENDER_FAILURE, failure);

export const getEthnicity = createAction(actionTypes.MY_PROFILE_GET_ETHNICITY);
export const getEthnicitySuccess = createAction(
  actionTypes.MY_PROFILE_GET_ETHNICITY_SUCCESS,
  payload<EthnicityOption[]>(),
);
export const getEthnicityFailure = createAction(actionTypes.MY_PROFILE_GET_ETHNICITY_FAILURE, failure);

/** The member has closed the community's related resources for good. */
export const updateRelatedResourceBtn = createAction(actionTypes.UPDATE_RELATED_RESOURCES_BUTTON);
/**
 * Needs no payload, as the reducer sets `closePinkPopupCC` by itself.
 */
export const updateRelatedResourceBtnSuccess = createAction(actionTypes.UPDATE_RELATED_RESOURCES_BUTTON_SUCCESS);
export const updateRelatedResourceBtnFailure = createAction(
  actionTypes.UPDATE_RELATED_RESOURCES_BUTTON_FAILURE,
  failure,
);
/**
 * Sends nothing; it clears the stored error, for instance once it has been shown.
 */
export const updateRelatedResourceBtnResetError = createAction(actionTypes.UPDATE_RELATED_RESOURCES_BUTTON_RESET_ERROR);
