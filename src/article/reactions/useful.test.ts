/*
 * Runs the hook against a real store and the development server, with the presses on two articles
 * mixed. It checks what is shown before any answer, then the settled records, then the number of
 * requests. The order matters, as each expectation builds on the presses before it.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { createAppStore } from '@/core/start/createAppStore';
import { newsFeedLoad } from '@/feed/newsFeed/newsFeedActions';

import { runDevServer, signIn } from '../../../devserver/testing';
import type { ArticleEntry } from '../records/articleTypes';
import { useUseful } from './useUseful';

runDevServer();
const store = createAppStore();
const entry = (articleId: number) => store.getState().entities.articles[articleId] as ArticleEntry;
const wrapper = ({ children }: PropsWithChildren) => createElement(Provider, { store, children });
const control = (articleId: number) => renderHook(() => useUseful(entry(articleId)), { wrapper }).result;

beforeAll(async () => {
  await signIn(store);
  store.dispatch(newsFeedLoad({ pageNumber: 0 }));
  await waitFor(() => expect(entry(5)).toBeDefined());
});

test('each press shows at once, and the server ends with the last one of each article', async () => {
  const sent = jest.spyOn(globalThis, 'fetch');
  const [second, fourth] = [control(2), control(4)];
  const shown = () => [second, fourth].map(({ current: { isUseful, count } }) => [isUseful, count]);
  // Takes current at the time of the press, so a second press toggles the newest value and not the
  // first one.
  const press = ({ current }: typeof second) => act(() => void current.press());

  press(second);
  press(fourth);
  expect(shown()).toEqual([
    [true, 32],
    [true, 23],
  ]);
  press(fourth);
  press(second);
  press(second);
  expect(shown()).toEqual([
    [true, 32],
    [false, 22],
  ]);
  await waitFor(() => expect(store.getState().reaction.useful).toEqual({ 2: undefined, 4: undefined }));
  expect([entry(2), entry(4)]).toMatchObject([
    { isMyReact: true, reactedCount: 32 },
    { isMyReact: false, reactedCount: 22 },
  ]);
  // Article 2 ends on the value already sent, so its one post is enough; article 4 needs a post
  // and a delete. The feed loaded before the spy existed and isn't counted.
  expect(sent).toHaveBeenCalledTimes(3);
});
