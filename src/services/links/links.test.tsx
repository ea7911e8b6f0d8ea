/*
 * Tests how links are read, opened and previewed. The first three tables feed plain functions with
 * addresses and compare the answers. The last two tests run a real store against the development
 * server: one follows a pressed link through openLink into the navigation, the other changes the
 * text of a UrlPreview while its first request is still under way.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';

import { api } from '@/core/config/api';
import { createAppStore } from '@/core/start/createAppStore';
import { regex } from '@/core/utils/regex';
import { getEmbedVideoLink } from '@/core/utils/videoLinks';
import { navigationRef } from '@/navigation/NavigationService';
import { AppNavigator } from '@/navigation/tree';

import { runDevServer, signIn } from '../../../devserver/testing';
import { openLink } from './openLink';
import { getSlugFromUrl } from './ownLinks';
import { UrlPreview } from './UrlPreview';

runDevServer();

// The web site lies below the server here, so the second link is cut at the longer address,
// leaving /newsfeed. The last link continues with a dot after our host instead of a slash, a
// question mark, a hash or the end, so it counts as foreign.
test.each([
  ['https://www.velmora.test/2026-11-04/a-short-walk?from=mail#top', 'a-short-walk'],
  ['www.velmora.test/community/newsfeed', 'newsfeed'],
  ['https://www.velmora.test/community/', ''],
  ['https://www.velmora.test', ''],
  ['https://www.velmora.test/upload/leaflet.pdf', ''],
  ['https://www.velmora.test.example.org/a-short-walk', ''],
])('the article that %s names', (url, slug) => {
  const { baseURL } = api;
  // getSlugFromUrl reads api anew on each call, so changing the shared object is enough; nothing
  // has to be imported again.
  Object.assign(api, { baseURL: 'https://www.velmora.test/', webUrl: 'https://www.velmora.test/community' });
  expect(getSlugFromUrl(url)).toBe(slug);
  // The later tests build their links and requests from baseURL, so it has to be put back.
  Object.assign(api, { baseURL, webUrl: '' });
});

// The third link has ten characters where the first has eleven, and is refused. Parameters of the
// player are cut off before the comparison.
test.each([
  ['https://youtu.be/abcdefghijk?t=3', 'https://www.youtube.com/embed/abcdefghijk'],
  ['www.youtube.com/watch?list=x&v=abcdefghijk', 'https://www.youtube.com/embed/abcdefghijk'],
  ['https://youtu.be/abcdefghij', undefined],
  ['https://vimeo.com/channels/walks/123456', 'https://player.vimeo.com/video/123456'],
  ['https://example.org/embed/abcdefghijk', undefined],
])('the player of %s', (url, player) => expect(getEmbedVideoLink(url)?.split('?')[0]).toBe(player));

test.each([
  ['https://Tea.example.org:8080/first-flush?cup=2#top', true],
  ['10.0.0.1/tea', true],
  ['tea house.example.org', false],
  // Must not take longer with every letter.
  ['tea'.repeat(10000), false],
])('whether %.40s is a web address', (text, isAddress) => expect(regex.url.test(text)).toBe(isAddress));

test('a link to one of our articles opens it inside the application, any other the browser', async () => {
  // Records what would go to the browser without asking the system to open it.
  const outside = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const store = createAppStore();
  // openLink sends even our own articles to the browser while nobody is signed in, so this must
  // come first.
  await signIn(store);
  render(<AppNavigator />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });

  act(() => openLink(`${api.baseURL}/2026/11/04/what-to-ask-at-your-next-appointment`, { isShowSpinner: true }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ articleId: 3 }));
  act(() => openLink('example.org/teahouse'));
  // Comparing the whole list of calls also proves that the article did not go to the browser.
  expect(outside.mock.calls).toEqual([['https://example.org/teahouse']]);
});

test('a preview that arrives after the link was changed is dropped', async () => {
  const store = createAppStore();
  const previews: string[] = [];
  const preview = (text: string) => (
    <Provider store={store}>
      <UrlPreview text={text} getLinkPreview={({ thumbnailTitle }) => previews.push(`${thumbnailTitle}`)} />
    </Provider>
  );
  const asked = jest.spyOn(globalThis, 'fetch');
  const faults = { path: '/v2/public/preview-link', delay: 1500, times: 1 };
  await fetch(`${api.baseURL}/dev/faults`, { method: 'POST', body: JSON.stringify(faults) });

  const { rerender } = render(preview(`Look: ${api.baseURL}/first-flush`));
  // The first request must have left before the text changes. Otherwise the new text would merely
  // cancel the waiting timer of useLinkPreview, and no late answer would be there to drop.
  await waitFor(() => expect(asked).toHaveBeenCalledWith(expect.stringContaining('first-flush'), expect.anything()));
  rerender(preview(`Look: ${api.baseURL}/second-flush`));
  expect(await screen.findByText('Second flush')).toBeVisible();
  await new Promise((done) => setTimeout(done, 800));
  expect(previews).toEqual(['Second flush']);
});
