import { getUniqueId } from '@/platform/device';
import { push } from '@/platform/push';

/** What the push service knows this device by; `fcmToken` is empty when the service gives none. */
export const getDeviceToken = async () => ({
  deviceId: await getUniqueId(),
  fcmToken: await push.getToken().catch(() => ''),
});
