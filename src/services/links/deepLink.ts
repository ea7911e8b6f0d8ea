import { api } from '@/core/config/api';
import type { LinkParams } from '@/platform/links';

/** What a link that opens the application leads to. */
export interface DeepLink {
  articleId?: string;
  slug?: string;
  page?: string;
  isFromEmail?: string;
}

const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

/** The fields of an address's query, as they are written there; the first of a name counts. */
const getUrlParse = (address: string): Record<string, string> => {
  const pieces = address.split('?')[1]?.split('&') ?? [];
  return Object.fromEntries(pieces.map((piece) => piece.split('=').slice(0, 2)).reverse());
};

/** Reads a link of our e-mails and campaigns, or a plain one to our web site. */
export const readDeepLink = (params: LinkParams): DeepLink => {
  const plainLink = textOf(params['+non_branch_link']);
  if (plainLink.includes('/newsfeed?')) return { page: 'NewFeed' };
  const { articleId, slug, page, isFromEmail } = plainLink.includes('/article?') ? getUrlParse(plainLink) : params;
  return { articleId: textOf(articleId), slug: textOf(slug), page: textOf(page), isFromEmail: textOf(isFromEmail) };
};

/** The parameters of the Facebook campaign behind a link; nothing for any other link. */
export const checkFbAdsLink = (params: LinkParams): Record<string, string> | undefined => {
  const link = textOf(params['~referring_link']);
  const isCampaign = params['~channel'] === 'Facebook' && link.includes(`${api.linkDomain}/downloadviaFb`);
  if (!isCampaign || !link.includes('?')) return;
  const fields = Object.entries(getUrlParse(link));
  // A single parameter only names the link itself.
  return fields.length > 1 ? Object.fromEntries(fields.filter(([name, value]) => value && !name.startsWith('%'))) : {};
};
