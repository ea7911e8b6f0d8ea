/*
 * Listens for opened links from the moment the component mounts. Each link is read into a
 * DeepLink, noted for the campaign or the session, held until someone is signed in, and then
 * opened as an article, a page or both.
 */
import { useStore } from 'react-redux';

import { markOpenInApp } from '@/core/session/app';
import type { RootState } from '@/core/start/rootReducer';
import { navigate, whenSignedIn } from '@/navigation/NavigationService';
import { onLinkOpened } from '@/platform/links';
import { useMount } from '@/ui/hooks/useMount';

import { campaign } from './campaign';
import { checkFbAdsLink, type DeepLink, readDeepLink } from './deepLink';
import { openArticle } from './openArticle';

/** The pages that links may name, by the names that the links use. */
const pages: Record<string, () => void> = {
  NewFeed: () => navigate('NewFeed'),
  Search: () => navigate('Search'),
  MyDictionary: () => navigate('Dictionary', { dictionaryId: 0 }),
  General: () => navigate('Care'),
  Resources: () => navigate('Resources'),
  Community: () => navigate('Community'),
  SocialWall: () => navigate('Community'),
  Notifications: () => navigate('Notifications'),
  Notification: () => navigate('Notifications'),
  NotificationSettings: () => navigate('Notifications'),
};

const open = ({ articleId, slug, page = '' }: DeepLink) => {
  if (articleId && slug) openArticle(slug, true);
  // The name comes from the link, so inherited names such as toString must not count as pages.
  if (Object.hasOwn(pages, page)) pages[page]?.();
};

/** Opens what a link leads to: at once, or after the member has signed in. */
export const useDeepLinks = () => {
  const { getState, dispatch } = useStore<RootState>();
  useMount(() => {
    let latest: DeepLink;
    onLinkOpened(async (params) => {
      const link = readDeepLink(params);
      // Shared by all links that arrive: if a second one comes during the wait for sign-in, the
      // first is not opened.
      latest = link;
      const userId = getState().login.key?.user.userId;
      // A link without campaign data keeps the earlier campaign.
      if (!userId) campaign.params = checkFbAdsLink(params) ?? campaign.params;
      else if (link.isFromEmail) dispatch(markOpenInApp(userId));
      await whenSignedIn();
      if (link === latest) open(link);
    });
  });
};
