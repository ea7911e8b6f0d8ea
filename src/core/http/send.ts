import type { LoginKey } from '@/auth/session/loginTypes';
import { api } from '@/core/config/api';
import { t } from '@/core/texts/translate';

import { Failure } from './apiResult';

export type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';
export interface Options {
  params?: Record<string, string | number>;
  headers?: Record<string, string>;
  /** Ends the request before its time is up. */
  signal?: AbortSignal;
}

/** What the client needs to know of the member's session; `connectApiClient` hands it in at start. */
interface Session {
  isConnected(): boolean;
  userId(): number | undefined;
  accessToken(): string | undefined;
  refreshToken(): string | undefined;
  /** What the member signed in with, for the calls that take no token. */
  credential(): string | undefined;
  renew(key: LoginKey): void;
  end(): void;
}
export let session: Session;
export const connectApiClient = (to: Session) => {
  session = to;
};

/** A path lies below the server's address, which may itself have a path; a whole address stays as it is. */
const locate = (path: string, params: NonNullable<Options['params']>) => {
  const server = new URL(api.baseURL.replace(/\/?$/, '/')).href;
  const url = new URL(/^https?:/i.test(path) ? path : `.${path.replace(/^\/?/, '/')}`, server);
  for (const [name, value] of Object.entries(params)) url.searchParams.set(name, String(value));
  return { address: url.href, isOwnServer: url.href.startsWith(server) };
};

const parse = (text: string) => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

/** Sends one request, with the member's token when it goes to our own server. Gives the reply whatever its status. */
export const send = async (method: Method, path: string, body?: object, options: Options = {}) => {
  if (!session.isConnected()) throw new Failure(t('ERROR.NO_CONNECTION'));
  const { address, isOwnServer } = locate(path, options.params ?? {});
  const token = isOwnServer && session.accessToken();
  const isForm = body instanceof FormData;
  const headers = {
    // `fetch` itself writes the type of a form: it names the line that stands between the fields.
    ...(!isForm && { 'Content-Type': api.contentJSON }),
    Authorization: token ? `Bearer ${token}` : '',
    ...options.headers,
  };

  const late = AbortSignal.timeout(api.timeout);
  const signal = options.signal ? AbortSignal.any([late, options.signal]) : late;
  try {
    const response = await fetch(address, { method, headers, body: isForm ? body : JSON.stringify(body), signal });
    // Read before the time is up: a reply may stop halfway.
    return { status: response.status, reply: parse(await response.text()) };
  } catch {
    throw new Failure(t(late.aborted ? 'ERROR.TIME_OUT' : 'ERROR.NO_STATUS_CODE'));
  }
};
