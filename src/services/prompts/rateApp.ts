import { api } from '@/core/config/api';
import {
  getObjectAsyncStorage,
  removeObjectAsyncStorage,
  setObjectAsyncStorage,
  storeName,
} from '@/core/session/storage';
import { t } from '@/core/texts/translate';
import { convertDateType, format } from '@/core/utils/dates';
import { dayjs } from '@/platform/dates';
import { device, getUniqueId } from '@/platform/device';
import { showDialog } from '@/platform/dialog';
import { openLinkInBrowser } from '@/platform/openLink';
import { askForReview } from '@/platform/system';
import { webUrl } from '@/services/links/linkTable';

import { rateAppApi } from './rateAppApi';

/** What decides whether the member is asked to rate the application. */
export const rateInAppInfo = { promptedVersion: '', promptedDate: '', countBeforeShowRating: 0 };

const sessionsBeforePrompt = 3;
/** Between two prompts lie three months; builds for trying it out wait minutes. */
const distance = { count: 3, unit: api.isProduction ? 'month' : 'minute' } as const;
/** A device that the server knows under this day was never asked. */
export const resetDate = '2000-01-01';

const isPromptAllowed = () => {
  const { promptedVersion, promptedDate } = rateInAppInfo;
  if (promptedVersion === device.version) return false;
  return !promptedDate || Math.abs(dayjs().diff(promptedDate, distance.unit, true)) > distance.count;
};

/** Counts one visit of a signed-in member. */
export const setCountBeforeShowRating = async () => {
  const stored = await getObjectAsyncStorage<number>(storeName.countBeforeShowRating);
  const count = Math.min((Number(stored) || 0) + 1, sessionsBeforePrompt);
  rateInAppInfo.countBeforeShowRating = count;
  if (count !== stored) await setObjectAsyncStorage(storeName.countBeforeShowRating, count);
};

/** Learns when the member was last asked: from this device or, after a new installation, from the server. */
export const checkToShowRating = async () => {
  if (rateInAppInfo.promptedVersion) return;
  const promptedVersion = await getObjectAsyncStorage<string>(storeName.promptedVersion);
  const promptedDate = await getObjectAsyncStorage<string>(storeName.promptedDate);
  if (promptedVersion && promptedDate) {
    Object.assign(rateInAppInfo, { promptedVersion, promptedDate });
    return;
  }
  const { data } = await rateAppApi.apiGetRatingApp(await getUniqueId());
  if (!data?.promptedVersion || !data.promptedDate || data.promptedDate.startsWith(resetDate)) return;
  Object.assign(rateInAppInfo, {
    promptedVersion: data.promptedVersion,
    promptedDate: convertDateType(data.promptedDate, format.saveRatingFormat),
  });
};

const remember = () => {
  const prompted = { promptedVersion: device.version, promptedDate: new Date().toISOString() };
  Object.assign(rateInAppInfo, prompted);
  void setObjectAsyncStorage(storeName.promptedVersion, prompted.promptedVersion);
  void setObjectAsyncStorage(storeName.promptedDate, prompted.promptedDate);
};

/** The store's own question appears in released versions alone. */
const askInDialog = () =>
  showDialog(`${t('UPDATE_APP.ENJOYING')} ${device.applicationName}?`, '', [
    { text: t('GLOBAL.OK'), onPress: () => openLinkInBrowser(webUrl.rateAppLink) },
    { text: t('UPDATE_APP.NOT_NOW'), style: 'cancel' },
  ]);

let isPrompting = false;
/** Asks for a rating a moment after something went well, if this member may be asked now. */
export const showRatingApp = async () => {
  if (isPrompting || rateInAppInfo.countBeforeShowRating < sessionsBeforePrompt || !isPromptAllowed()) return;
  isPrompting = true;
  await new Promise((done) => setTimeout(done, 3000));
  await rateAppApi.apiSaveRatingApp({
    deviceId: await getUniqueId(),
    promptedVersion: device.version,
    promptedDate: convertDateType(new Date(), format.saveRatingFormat),
  });
  isPrompting = false;
  if (api.isProduction && !(await askForReview())) return;
  if (!api.isProduction) askInDialog();
  remember();
};

/** Begins anew, on this device and on the server; gives what went wrong. */
export const resetRatingApp = async () => {
  const { err } = await rateAppApi.apiSaveRatingApp({
    deviceId: await getUniqueId(),
    promptedVersion: device.version,
    promptedDate: `${resetDate} 00:00:00`,
  });
  if (err) return err;
  Object.assign(rateInAppInfo, { promptedVersion: '', promptedDate: '', countBeforeShowRating: 0 });
  for (const key of ['promptedVersion', 'promptedDate', 'countBeforeShowRating'] as const)
    await removeObjectAsyncStorage(storeName[key]);
};
