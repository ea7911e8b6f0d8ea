/*
 * Makes the requests behind the profile and brings each reply into the form that the saga works
 * with. Calls resolve to a result with either `data` or `err`, so a refusal is a value to check.
 * The two uploads share one way of sending, while the profile itself is put together from a reply
 * that mixes user and app data.
 */
import { Platform } from 'react-native';

import { apiVersion } from '@/core/config/apiVersion';
import { ApiClient } from '@/core/http/apiClient';
import { type ApiResult, handleApiResolve, handleFunction } from '@/core/http/apiResult';
import { type AppUpgradeInfo, extractAppUpgradeInfo } from '@/core/session/appUpgrade';
import { device } from '@/platform/device';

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
 * The upgrade fields lie on the same level as `user`, which is why the whole reply is given to
 * `extractAppUpgradeInfo`.
 */
interface ProfileReply extends AppUpgradeInfo {
  user: ProfileRecord;
  displayNameTakeFromEmail: boolean;
}

/** Sends a form with photos. A new photo may keep its address, so the addresses of the reply are made new. */
const sendForm = async (path: string, form: ProfileForm): Promise<ApiResult<Partial<ProfileRecord>>> => {
  const result = await handleFunction<Partial<ProfileRecord>>(ApiClient.putFormData(path, form));
  if (result.err) return result;
  // Spreading an absent `data` gives an empty object, so a reply without content doesn't break the
  // destructuring.
  const { userPhotoUrl, ...profile } = { ...result.data };
  // The key is left out, not set to undefined, because the reducer tests `'userPhotoUrl' in
  // payload`.
  if (userPhotoUrl === undefined) return { data: profile };
  // The time makes the address differ from the one before, as in "a.jpg" becoming
  // "a.jpg?1700000000000", so a cached picture isn't shown. An empty address stays empty and gets
  // no suffix.
  return { data: { ...profile, userPhotoUrl: userPhotoUrl && `${userPhotoUrl}?${Date.now()}` } };
};

export const myProfileApi = {
  apiUploadAvatarMyProfile: ({ form }: { form: ProfileForm }) => sendForm('/v2/users/photo/file', form),
  apiUpdateProfileInfo: ({ form }: { form: ProfileForm }) => sendForm('/v2/users/profile/file', form),
  apiGetLocation: ({ searchName }: { searchName: string }) =>
    handleApiResolve<PlaceSuggestion[]>(
      ApiClient.get('v2/users/search-locations', { versionLocation: 'new', locationName: searchName }),
    ),

  apiFetchMyProfile: async (): Promise<ApiResult<{ profile: ProfileRecord; updateAppInfo: AppUpgradeInfo }>> => {
    const { data, err } = await handleApiResolve<ProfileReply>(
      ApiClient.get('/v2/users/me', {
        versionAPI: apiVersion.apiFetchMyProfile,
        appVersion: device.version,
        osplatform: Platform.OS,
      }),
    );
    if (err) return { err };
    const { user, displayNameTakeFromEmail } = data;
    // The flag comes beside the user but is kept as a field of the profile.
    return { data: { profile: { ...user, displayNameTakeFromEmail }, updateAppInfo: extractAppUpgradeInfo(data) } };
  },

  apiGetAccountType: () => handleApiResolve<AccountTypeQuestion[]>(ApiClient.get('v2/articles/account-type-question')),
  apiUpdateUserTypePoll: ({ answer, questionId }: AccountTypeAnswer) =>
    handleApiResolve<{ answer: string }>(ApiClient.post('v2/polling/account-type/answer', { answer, questionId })),
  apiGetGenders: () => handleApiResolve<GenderOption[]>(ApiClient.get('v2/users/user-genders')),
  apiGetEthnicity: () => handleApiResolve<EthnicityOption[]>(ApiClient.get('v2/users/user-ethnicities')),
  // The saga doesn't use the reply's data; success alone counts.
  apiClosePinkPopupOnCommunityChat: () => handleFunction(ApiClient.get('v2/users/close-pink-popup-on-community-chat')),
};
