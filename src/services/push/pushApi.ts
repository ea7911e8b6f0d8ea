/*
 * Holds the server calls that concern push messages and the opening of the application.
 * Registering and unregistering send the same kind of record and pass through `handleFunction`;
 * the other two pass through `handleApiResolve`.
 */
import { ApiClient } from '@/core/http/apiClient';
import { handleApiResolve, handleFunction } from '@/core/http/apiResult';
import type { NotificationRegistration } from '@/core/session/app';

export const pushApi = {
  registerNotification: (device: NotificationRegistration) =>
    handleFunction<unknown>(ApiClient.post('/v2/notification/register-notification', device)),
  unregisterNotification: (device: NotificationRegistration) =>
    handleFunction<unknown>(ApiClient.post('/v2/notification/unregister-notification', device)),
  /** Fails for a token that no longer reaches the device. */
  checkNotificationTokenValidApi: (token: string) =>
    handleApiResolve<unknown>(ApiClient.get(`/v2/notification/validate-token/${encodeURIComponent(token)}`)),
  // The member's number travels in the body, wrapped as `{ userId }`, while the token check above
  // puts its value into the path.
  apiMarkOpenInApp: (userId: number) =>
    handleApiResolve<unknown>(ApiClient.post('/v2/public/opened-in-app', { userId })),
};
