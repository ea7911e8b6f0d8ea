import {
  getObjectAsyncStorage,
  removeObjectAsyncStorage,
  setObjectAsyncStorage,
  storeName,
} from '@/core/session/storage';

interface LoginData {
  email: string;
  password: string;
  remember: boolean;
}

/** What "Remember me" keeps for the login form. */
export const loginData = {
  read: () => getObjectAsyncStorage<LoginData>(storeName.loginData),
  /** Keeps the login, or forgets any when the member does not want it remembered. */
  keep: ({ email, password, remember }: LoginData) =>
    remember
      ? setObjectAsyncStorage(storeName.loginData, { email, password, remember })
      : removeObjectAsyncStorage(storeName.loginData),
};
