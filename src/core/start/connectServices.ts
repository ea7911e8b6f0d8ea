/*
 * Connects the store to the HTTP client, tracking, buttons and links by handing them functions
 * instead of values. The client's getters read the state whenever they are called, so a login, a
 * renewal or a log-out is seen without connecting again. Changes go back through `dispatch`, as
 * `renew` and `end` do.
 */
import { logOutHandle, refreshToken } from '@/auth/session/loginActions';
import { connectApiClient } from '@/core/http/send';
import { connectArticleLinks } from '@/services/links/openArticle';
import { openLink } from '@/services/links/openLink';
import { connectTracking, trackEvent } from '@/services/tracking/tracking';
import { connectTracker } from '@/ui/buttons/trackPress';
import { connectLinks } from '@/ui/text/pressLink';

import type { AppStore } from './createAppStore';

/** Hands the modules outside the store what they need of it, and those below the features what they need of these. */
export const connectServices = ({ getState, dispatch }: AppStore) => {
  // Read anew on each call: a key stored in a variable here would go stale. Without a key the
  // getters give undefined.
  const key = () => getState().login.key;
  connectApiClient({
    isConnected: () => getState().network.isConnected,
    userId: () => key()?.user.userId,
    accessToken: () => key()?.infoToken.access_token,
    refreshToken: () => key()?.infoToken.refresh_token,
    credential: () => key()?.token,
    renew: (renewed) => dispatch(refreshToken(renewed)),
    end: () => dispatch(logOutHandle()),
  });
  connectTracking(() => key()?.user.userId);
  connectTracker(trackEvent);
  connectArticleLinks(dispatch);
  connectLinks((url) => openLink(url, { isShowSpinner: true }));
};
