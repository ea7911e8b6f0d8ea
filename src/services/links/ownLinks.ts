import { api } from '@/core/config/api';

const withoutScheme = (url: string) => url.trim().replace(/^https?:\/\//i, '');

/** Our server and our web site; where one lies below the other, the longer address comes first. */
const ownAddresses = () =>
  [api.baseURL, api.webUrl]
    .map((base) => withoutScheme(base).replace(/\/$/, '').toLowerCase())
    .filter(Boolean)
    .sort((a, b) => b.length - a.length);

/** What follows our own address in a link; nothing when the link leads elsewhere, also to a host that begins like ours. */
const ownPath = (url: string) => {
  const address = withoutScheme(url);
  const isBelow = (base: string) =>
    address.toLowerCase().startsWith(base) && /^([/?#]|$)/.test(address.slice(base.length));
  const base = ownAddresses().find(isBelow);
  return base && address.slice(base.length);
};

/** The last part of an own link's path names an article; uploaded files and other sites have no slug. */
export const getSlugFromUrl = (url: string) => {
  const path = ownPath(url)?.replace(/[?#].*/, '') ?? '';
  return /^\/(webroot\/)?upload\//.test(path) ? '' : path.slice(path.lastIndexOf('/') + 1);
};
