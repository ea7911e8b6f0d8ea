import { ApiClient } from '@/core/http/apiClient';
import { handleFunction } from '@/core/http/apiResult';

/** When this device was last asked to rate which version, as the server remembers it across installations. */
export interface RatingRecord {
  deviceId: string;
  promptedVersion: string;
  promptedDate: string;
}

export const rateAppApi = {
  apiGetRatingApp: (deviceId: string) =>
    handleFunction<Partial<RatingRecord>>(ApiClient.get(`/v2/public/rate-app/${deviceId}`)),
  apiSaveRatingApp: (record: RatingRecord) => handleFunction<unknown>(ApiClient.post('/v2/public/rate-app', record)),
};
