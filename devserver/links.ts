import type { Endpoints } from './endpoints';
import { Refusal } from './endpoints';

/** What the server tells of a page that a member links to; pages of ".invalid" hosts cannot be read. */
export const links: Endpoints = {
  'GET /v2/public/preview-link': ({ query: { url = '' } }) => {
    const { host, pathname } = new URL(url);
    if (host.endsWith('.invalid')) throw new Refusal('Cannot read this page');
    const [name = ''] = pathname.split('/').filter(Boolean).slice(-1);
    return {
      title: name ? name[0]?.toUpperCase() + name.slice(1).replaceAll('-', ' ') : host,
      desc: `A page of ${host}, as its makers describe it.`,
      image: '/media/articles/morning-walk.jpg',
      favicon: `https://${host}/favicon.ico`,
    };
  },
};
