/*
 * Tells the server, by a request without parameters, that the introduction was completed.
 */
import { ApiClient } from '@/core/http/apiClient';
import { handleFunction } from '@/core/http/apiResult';

export const onboardingApi = {
  apiCompleteOnboarding: () => handleFunction(ApiClient.get('/v2/users/complete/onboarding')),
};
