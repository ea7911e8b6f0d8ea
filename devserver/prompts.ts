import type { Endpoints } from './endpoints';

const ratings = new Map<string, object>();

/** When each device was last asked for a rating, and the version that the store offers. */
export const prompts: Endpoints = {
  'GET /v2/public/rate-app/:deviceId': ({ params }) => ratings.get(params.deviceId ?? '') ?? {},
  'POST /v2/public/rate-app': ({ body }) => {
    ratings.set(body.deviceId, body);
    return {};
  },
  'GET /v2/public/store-version': () => ({ version: '1.1.0' }),
};
