/*
 * Asks our own server for the store's version; without one the answer is empty.
 */
import { ApiClient } from '@/core/http/apiClient';
import { handleFunction } from '@/core/http/apiResult';

export const lookUpVersion = async () => {
  const { data } = await handleFunction<{ version: string }>(ApiClient.get('/v2/public/store-version'));
  return data?.version ?? '';
};
