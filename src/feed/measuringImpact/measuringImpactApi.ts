import { ApiClient } from '@/core/http/apiClient';
import { handleApiResolve, handleFunction } from '@/core/http/apiResult';

import type { MeasuringImpactPoll, MeasuringImpactSaveBody } from './measuringImpactTypes';

/** The two last ones answer "Success", or with another text that means no. */
export const measuringImpactApi = {
  apiGetOnBoardingPollCard: (pollId: number) =>
    handleApiResolve<MeasuringImpactPoll>(ApiClient.get(`v2/onboarding/card/${pollId}`)),
  apiSaveOnBoardingPollCard: (body: MeasuringImpactSaveBody) =>
    handleFunction<string>(ApiClient.post('v2/onboarding/save-card', body)),
  apiCountUserLoginSuccessful: () => handleFunction<string>(ApiClient.get('v2/users/count-login')),
};
