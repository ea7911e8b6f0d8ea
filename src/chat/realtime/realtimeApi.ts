import { ApiClient } from '@/core/http/apiClient';
import { handleApiResolve } from '@/core/http/apiResult';

export const realtimeApi = {
  /** What signs this member in to the realtime database. */
  getFirebaseAuthTokenApi: () => handleApiResolve<string>(ApiClient.post('v2/chat/get-token-login-firebase', {})),
};
