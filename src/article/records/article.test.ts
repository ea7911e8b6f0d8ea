/*
 * Drives the article actions through a real store against the development server and checks what
 * the selectors show afterwards. One store serves the whole run: sign-in and the opening of both
 * articles come first, since `detail` and `entry` read records that must already be there. The
 * tests go on from the state the earlier ones left in that store, so their order matters. The last
 * one calls the API directly and looks at the requested URLs.
 */
import { waitFor } from '@testing-library/react-native';

import { createAppStore } from '@/core/start/createAppStore';

import { runDevServer, signIn } from '../../../devserver/testing';
import {
  articleReactionsLoad,
  articleReactionsReset,
  deleteCommentArticle,
  postCommentArticle,
  updateCommentArticle,
} from '../comments/commentArticleActions';
import { articleLoad, articleSave, articleUnSave } from './articleActions';
import { articleApi } from './articleApi';
import { articleDetailSelector } from './articleSelectors';

runDevServer();
const store = createAppStore();
/**
 * Reads the state anew at each call, so `waitFor` can poll it until an answer has arrived.
 */
const detail = (articleId: number) => articleDetailSelector(store.getState(), articleId);
const entry = (articleId: number) => detail(articleId).article;
const texts = (articleId: number) => detail(articleId).reactions.map(({ communityFeedback }) => communityFeedback);

/**
 * Turns the callbacks into a promise: success resolves with the record's key, failure rejects with
 * the bare message text instead of an Error.
 */
const open = (slug: string) =>
  new Promise((cb, onFail) => store.dispatch(articleLoad({ slug, cb, onFail: (message) => onFail(message) })));
const slugs = ['a-short-walk-after-lunch-is-good-for-your-eyes-too', 'how-much-water-is-enough-'];

const loadComments = async (articleId: number, pageNumber = 0) => {
  store.dispatch(articleReactionsLoad({ articleId, pageNumber }));
  await waitFor(() => expect(detail(articleId).loading).toBe(false));
};

beforeAll(async () => {
  await signIn(store);
  // Loads with a `cb` share one key in the saga, where the last one counts, so the articles are
  // opened one after the other.
  for (const slug of slugs) await open(slug);
});

test('open readers keep their own comments, whatever is written, changed and deleted', async () => {
  await loadComments(1);
  const others = texts(1);
  // Waiting for each post fixes the order in which the comments are made; the list then shows the
  // newest first.
  for (const communityFeedback of ['first', 'second', 'third']) {
    await new Promise((onSuccess, onFail) =>
      store.dispatch(postCommentArticle({ articleId: 8, communityFeedback, onSuccess, onFail })),
    );
  }
  await loadComments(8);
  expect([texts(8), entry(8)?.commentedCount]).toEqual([['third', 'second', 'first'], 3]);

  const [third, second, first] = detail(8).reactions.map(({ communityId }) => communityId) as [number, number, number];
  store.dispatch(updateCommentArticle({ communityId: second, communityFeedback: 'better' }));
  // Both deletions go out without waiting for each other, and both must count: 3 comments become
  // 1.
  for (const communityId of [third, first]) store.dispatch(deleteCommentArticle({ articleId: 8, communityId }));
  await waitFor(() => expect([texts(8), entry(8)?.commentedCount]).toEqual([['better'], 1]));

  store.dispatch(articleReactionsReset({ articleId: 8 }));
  expect([texts(8), texts(1)]).toEqual([[], others]);
});

test('a comment written between two pages repeats no other', async () => {
  await loadComments(1);
  // The new comment can shift the pages by one, so that the second page brings again what ended
  // the first. Equal sizes of the set and the list show that no id appears twice.
  store.dispatch(postCommentArticle({ articleId: 1, communityFeedback: 'new' }));
  await waitFor(() => expect(entry(1)?.isMyCommented).toBe(true));
  await loadComments(1, 1);
  const shown = detail(1).reactions.map(({ communityId }) => communityId);
  expect(new Set(shown).size).toBe(shown.length);
  expect(detail(1).canLoadMore).toBe(false);
});

test('an article shows that it lies in a folder, and no longer', async () => {
  store.dispatch(articleSave({ articleId: 8, articleNote: 'for Thursday', userNoteBookFolderId: 2 }));
  await waitFor(() => expect(entry(8)).toMatchObject({ userNoteBookFolderId: 2, articleNote: 'for Thursday' }));
  const item = { userNoteBookFolderId: 2, type: 'article', isParent: true, topic: '', itemRemain: {} } as const;
  store.dispatch(articleUnSave({ articleId: 8, ...item }));
  await waitFor(() => expect(entry(8)?.userNoteBookFolderId).toBeUndefined());
});

test('a slug from outside names an article and nothing else', async () => {
  const sent = jest.spyOn(globalThis, 'fetch');
  const reached = async (slug: string) => {
    sent.mockClear();
    await articleApi.apiArticle(slug);
    return sent.mock.calls.map(([url]) => String(url).replace(/^.*reading-pane\//, ''));
  };
  // Already escaped text is decoded before it is escaped again, otherwise the request would hold
  // `two%2520words`.
  expect(await reached('two%20words')).toEqual(['two%20words?versionAPI=1.1']);
  expect(await reached('a/../b?c#d')).toEqual(['a%2F..%2Fb%3Fc%23d?versionAPI=1.1']);
  // `%2e%2e` decodes to two dots; like the empty slug it leaves no segment, so nothing is sent.
  for (const slug of ['', '..', '%2e%2e']) expect(await reached(slug)).toEqual([]);
  await expect(open('gone')).rejects.toBe('This article is no longer here');
});
