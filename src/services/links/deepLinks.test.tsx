/*
 * Tests deep links on two levels: first through the real navigator, across sign-in and sign-out,
 * then the two functions that read a link, with tables of input and expected result.
 */
import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { signOut } from '@/auth/session/loginActions';
import { api } from '@/core/config/api';
import { createAppStore } from '@/core/start/createAppStore';
import { navigationRef } from '@/navigation/NavigationService';
import { AppNavigator } from '@/navigation/tree';
import { devLinks } from '@/platform/links.web';

import { runDevServer, signIn } from '../../../devserver/testing';
import { checkFbAdsLink, readDeepLink } from './deepLink';
import { useDeepLinks } from './useDeepLinks';

runDevServer();

const slug = 'what-to-ask-at-your-next-appointment';

/**
 * The hook needs the store of the Provider around it, so a component without output carries it.
 */
function Links() {
  useDeepLinks();
  return null;
}

test('a link opens its article once the member has signed in, and nothing that its other fields name', async () => {
  const store = createAppStore();
  render(
    <Provider store={store}>
      <AppNavigator />
      <Links />
    </Provider>,
  );
  const opened = () => navigationRef.getCurrentRoute();
  // These fields name other targets, such as the ReportBug screen, and must not lead there.
  const crafted = { notificationUuid: 'a', pageType: 'custom_push_notification', routeName: 'ReportBug' };
  // Opened while nobody is signed in, so the link has to wait for the member.
  devLinks.open({ articleId: '3', slug, ...crafted });
  await signIn(store);
  await waitFor(() => expect(opened()).toMatchObject({ name: 'Article', params: { articleId: 3 } }));

  act(() => void store.dispatch(signOut()));
  await waitFor(() => expect(opened()?.name).toBe('Login'));
  await signIn(store);
  // The article link was used up by the first sign-in, so the second one ends on the ordinary
  // start screen.
  await waitFor(() => expect(opened()?.name).toBe('NewFeed'));

  devLinks.open({ page: 'Notifications', isFromEmail: 'true' });
  await waitFor(() => expect(opened()?.name).toBe('Notifications'));
});

// In the second case the query of the plain link replaces the outer fields, so the page 'Search'
// is dropped. In the third a numeric id comes out as text.
test.each([
  [{ '+non_branch_link': 'https://velmora.test/newsfeed?from=mail' }, { page: 'NewFeed' }],
  [
    { '+non_branch_link': `https://velmora.test/article?articleId=3&slug=${slug}&isFromEmail=true`, page: 'Search' },
    { articleId: '3', slug, page: '', isFromEmail: 'true' },
  ],
  [
    { articleId: 3, slug },
    { articleId: '3', slug, page: '', isFromEmail: '' },
  ],
])('what the link %j leads to', (params, link) => expect(readDeepLink(params)).toEqual(link));

// Of two values for a, the first counts. A campaign link with a single parameter gives an empty
// object, which differs from the undefined of a link from another channel.
test.each([
  ['?a=1&b=2&a=3', 'Facebook', { a: '1', b: '2' }],
  ['?a=1', 'Facebook', {}],
  ['?a=1&b=2', 'Mail', undefined],
])('the campaign behind %s from %s', (query, channel, found) => {
  const link = `https://${api.linkDomain}/downloadviaFb${query}`;
  expect(checkFbAdsLink({ '~referring_link': link, '~channel': channel })).toEqual(found);
});
