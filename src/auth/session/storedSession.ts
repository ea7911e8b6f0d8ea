/*
 * Splits a session over two places in storage and joins it again. The parts are read, written and
 * removed together.
 */
import {
  getObjectAsyncStorage,
  removeObjectAsyncStorage,
  setObjectAsyncStorage,
  storeName,
} from '@/core/session/storage';

import type { LoginKey } from './loginTypes';

/** The session as the device keeps it: the credential apart from the server's record. */
export const storedSession = {
  read: async (): Promise<LoginKey | undefined> => {
    const [token, record] = await Promise.all([
      getObjectAsyncStorage<string>(storeName.token),
      getObjectAsyncStorage<LoginKey>(storeName.userInfo),
    ]);
    // The record decides: without it there is no session, even if a token is found.
    return record && { ...record, token };
  },
  // Taking the token out first keeps the credential from being written into the record as well.
  write: async ({ token, ...record }: LoginKey) => {
    await Promise.all([
      setObjectAsyncStorage(storeName.token, token),
      setObjectAsyncStorage(storeName.userInfo, record),
    ]);
  },
  remove: async () => {
    await Promise.all([removeObjectAsyncStorage(storeName.token), removeObjectAsyncStorage(storeName.userInfo)]);
  },
};
