import { openLinkInBrowser } from '@/platform/openLink';

let open: (url: string) => void = openLinkInBrowser;

/** Hands in at start what opens a link, because texts lie below the services. */
export const connectLinks = (to: typeof open) => {
  open = to;
};

/** What a press on a web address in a text does. */
export const pressLink = (url: string) => open(url);
