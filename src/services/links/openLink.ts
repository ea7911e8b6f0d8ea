import { isSignIn, navigate } from '@/navigation/NavigationService';
import { openLinkInBrowser } from '@/platform/openLink';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import { trackEvent } from '@/services/tracking/tracking';

import { openArticle } from './openArticle';
import { getSlugFromUrl } from './ownLinks';

interface Options {
  /** Covers the screen while one of our articles loads. */
  isShowSpinner?: boolean;
  /** Takes the slug of one of our articles instead of opening it. */
  cb?: (slug: string) => void;
  disableTracking?: boolean;
}

/** Opens a pressed link: our own articles inside the application, everything else outside. */
export const openLink = (url: string, { isShowSpinner = false, cb, disableTracking }: Options = {}) => {
  if (!disableTracking) trackEvent(eventsAction.Link.click_link, actionCategory.Link.click_link, { eventLabel: url });
  const slug = getSlugFromUrl(url);
  if (!slug || !isSignIn()) openLinkInBrowser(url);
  else if (cb) cb(slug);
  else if (slug.toLowerCase() === 'newsfeed') navigate('NewFeed');
  else openArticle(slug, isShowSpinner);
};
