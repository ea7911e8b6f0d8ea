/*
 * Gathers what a link preview needs from a web page. readPage fetches the address and answers an
 * image or video with its kind alone; other content goes as text to describePage, which searches
 * the markup with regular expressions instead of parsing it.
 */
import { decodeString } from '@/ui/text/decodeString';

/** What a page tells of itself. */
export interface PagePreview {
  title?: string;
  description?: string;
  images: string[];
  favicons: string[];
  mediaType?: string;
}

const attribute = (tag: string, name: string) => {
  // The value must stand in quotes; a missing or unquoted one reads as empty.
  const [, double, single] = tag.match(new RegExp(`\\s${name}\\s*=\\s*(?:"([^"]*)"|'([^']*)')`, 'i')) ?? [];
  return decodeString(double ?? single ?? '').trim();
};

/** Reads the head of a page: its title, description, pictures and icons. */
export const describePage = (html: string, address: string): PagePreview => {
  const tags = html.match(/<(?:meta|link)\s[^>]*>/gi) ?? [];
  const meta = (...names: string[]) =>
    tags
      .filter((tag) => names.includes((attribute(tag, 'property') || attribute(tag, 'name')).toLowerCase()))
      .map((tag) => attribute(tag, 'content'))
      .filter(Boolean);
  const icons = tags.filter((tag) => /\bicon\b/i.test(attribute(tag, 'rel'))).map((tag) => attribute(tag, 'href'));
  const absolute = (links: string[]) => links.map((link) => new URL(link, address).toString());
  return {
    title: meta('og:title')[0] ?? decodeString(html.match(/<title[^>]*>([^<]*)/i)?.[1] ?? '').trim(),
    description: meta('og:description', 'description')[0],
    images: absolute(meta('og:image')),
    favicons: absolute(icons),
  };
};

/** Loads a page on the device itself. */
export const readPage = async (address: string): Promise<PagePreview> => {
  const stop = new AbortController();
  // The timer is cleared in finally, after the body has been read, so the five seconds cover
  // headers and body together.
  const timer = setTimeout(() => stop.abort(), 5000);
  try {
    const response = await fetch(address, { signal: stop.signal, credentials: 'omit' });
    if (!response.ok) throw new Error(`preview refused, status ${response.status}`);
    const mediaType = response.headers.get('content-type')?.match(/^(image|video)\//)?.[1];
    return mediaType ? { mediaType, images: [], favicons: [] } : describePage(await response.text(), address);
  } finally {
    clearTimeout(timer);
  }
};
