import { getObjectAsyncStorage, setObjectAsyncStorage, storeName } from '@/core/session/storage';
import { device } from '@/platform/device';
import { lookUpVersion } from '@/platform/storeVersion';
import { webUrl } from '@/services/links/linkTable';
import { openLink } from '@/services/links/openLink';

/** "1.10.0" comes after "1.9.2": each number as long as the longest. */
const sortable = (version: string) => version.replace(/\d+/g, (number) => number.padStart(6, '0'));

/** What the store offers, and whether the member has yet to hear of it. */
export const checkNewVersion = async () => {
  const version = await lookUpVersion();
  const answered = await getObjectAsyncStorage<string>(storeName.appVersion);
  return { version, isNew: sortable(version) > sortable(device.version) && version !== answered };
};

/** Offers this version no more. */
export const ignoreNewVersion = (version: string) => void setObjectAsyncStorage(storeName.appVersion, version);

export const updateNewVersion = (version: string) => {
  openLink(webUrl.appStoreLink);
  ignoreNewVersion(version);
};
