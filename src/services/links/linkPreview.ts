import { Platform } from 'react-native';

import type { LinkPreview } from '@/community/wall/socialWallTypes';
import { ApiClient } from '@/core/http/apiClient';
import { handleFunction } from '@/core/http/apiResult';
import { getEmbedVideoLink } from '@/core/utils/videoLinks';
import { completeUrl } from '@/platform/openLink';
import { patterns } from '@/ui/text/parseText';

import { type PagePreview, readPage } from './pagePreview';

/** Every web address of a text, as it is written there. */
export const getUrlFromString = (text: string): string[] => text.match(new RegExp(patterns.url, 'gi')) ?? [];

/** The kind of a file that its name tells; asking for it would load it whole. */
const mediaTypeOf = (address: string) => {
  const [path = ''] = address.split(/[?#]/);
  if (/\.(png|jpe?g|gif|webp|heic|heif)$/i.test(path)) return 'image';
  if (/\.(mp4|m4v|mov|webm)$/i.test(path)) return 'video';
};

const apiPreviewLink = (url: string) =>
  handleFunction<{ title?: string; desc?: string; image?: string; favicon?: string; mediaType?: string } | undefined>(
    ApiClient.get('/v2/public/preview-link', { url }),
  );

const askServer = async (address: string): Promise<PagePreview | undefined> => {
  const { data } = await apiPreviewLink(address);
  const listOf = (link?: string) => (link ? [link] : []);
  return data && { ...data, description: data.desc, images: listOf(data.image), favicons: listOf(data.favicon) };
};

const loadPage = async (address: string) => {
  const mediaType = mediaTypeOf(address);
  if (mediaType) return { mediaType, images: [], favicons: [] };
  // A browser may not read the pages of others.
  if (Platform.OS === 'web') return askServer(address);
  return readPage(address).catch(() => askServer(address));
};

const nothing = {
  thumbnailTitle: '',
  thumbnailIconLink: '',
  thumbnailLink: '',
  thumbnailSummary: '',
  thumbnailURL: '',
};

const endsAs = (kinds: RegExp) => (link: string) => kinds.test(link.slice(link.lastIndexOf('.') + 1));

/** Loads what can be shown of a link; all texts are empty when neither the device nor the server can read it. */
export const loadLinkPreview = async (url: string): Promise<Required<LinkPreview> & { mediaType?: string }> => {
  const address = getEmbedVideoLink(url) ?? completeUrl(url);
  const page = await loadPage(address);
  if (!page) return nothing;

  const { title = '', description = '', images, favicons, mediaType = '' } = page;
  const isFile = ['image', 'video'].includes(mediaType);
  const picture = images.find(endsAs(/^(jpe?g|png|hei[cf])/i)) ?? favicons.find(endsAs(/^ico/i)) ?? '';
  return {
    mediaType,
    thumbnailTitle: isFile ? (address.match(/^https?:\/\/([^/?#]+)/i)?.[1] ?? address) : title,
    thumbnailIconLink: favicons[0] ?? '',
    thumbnailLink: address,
    thumbnailSummary: description,
    thumbnailURL: mediaType === 'image' ? address : isFile ? (images[0] ?? '') : picture,
  };
};
