import { apiVersion } from '@/core/config/apiVersion';
import { functionByProject } from '@/core/config/editions';
import { ApiClient } from '@/core/http/apiClient';
import { type ApiResult, Failure, handleApiResolve } from '@/core/http/apiResult';

import type { SignUpQuestion, SignUpRequest, SignUpStepReply } from './signUpTypes';

const sendStep = functionByProject({
  base: ({ type, payload }: SignUpRequest) =>
    ApiClient.post('/v2/auth/signup/v2', { ...payload, versionAPI: apiVersion.apiSignUp, sendFrom: 'app', type }),

  /** Here the steps carry the answers of the sign-up questions, except the one that checks address and password. */
  FENNIC: ({ type, payload, patientProfileData = [] }: SignUpRequest) => {
    const isCheck = type === 'velmora' && payload.fromUI === 'SIGNUP_EMAIL';
    const body = isCheck
      ? { registerData: { ...payload, versionAPI: apiVersion.apiSignUp, sendFrom: 'app', type } }
      : { registerData: { ...payload, versionAPI: Number(apiVersion.apiSignUp), type }, patientProfileData };
    return ApiClient.post('/v2/auth/signup-fennic/v2', body);
  },
});

export const signUpApi = {
  apiSignUpSocialNew: async (request: SignUpRequest): Promise<ApiResult<SignUpStepReply>> => {
    const result = await handleApiResolve<SignUpStepReply>(sendStep(request));
    const { err } = result;
    // "There is no display name yet" refuses nothing while none was asked for: its data names the next step.
    if (err instanceof Failure && err.code === 'E230' && !request.payload.displayName)
      return { data: err.data as SignUpStepReply };
    return result;
  },
  apiSignUpFirstQuestion: () =>
    handleApiResolve<SignUpQuestion[]>(ApiClient.get('/v2/auth/signup-fennic-first-question')),
  apiSignUpSecondQuestion: (isPositive: boolean) =>
    handleApiResolve<SignUpQuestion>(
      ApiClient.get('/v2/auth/signup-fennic-second-question', { isPositive: String(isPositive) }),
    ),
};
