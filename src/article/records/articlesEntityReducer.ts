/*
 * Applies what a member did with an article to that article's record in the entity map. At load
 * time `on` fills a table with one row per action type; the reducer looks up the row, finds the
 * records by its keys and merges the changed fields into copies. Actions without a row, and keys
 * without a record, leave the map as it is.
 */
import type { MapReducer } from '@/core/entities/entitiesReducer';
import type { ActionCreator } from '@/core/store/action';
import { myNotebookArticlesUpdateNoteSuccess, myNotebookDeleteSuccess } from '@/library/notebook/myNotebookActions';

import { deleteCommentArticleSuccess, postCommentArticleSuccess } from '../comments/commentArticleActions';
import { deleteReactionSuccess, reactionSuccess } from '../reactions/reactionActions';
import { shareCountSuccess } from '../sharing/shareCountingActions';
import { articleLoad, articleSaveSuccess, articleUnSaveSuccess } from './articleActions';
import type { ArticleActivityCounts, ArticleEntry, NotebookEntry } from './articleTypes';

/**
 * With `never` as the default, rows made for different actions fit into one table; the reducer
 * casts the action when it calls them.
 */
interface Row<Action = never> {
  /** The key of the record that the action changes, or several. */
  keys: (action: Action) => unknown;
  /**
   * Returns just the fields that change; the reducer spreads them over the old entry.
   */
  change: (action: Action, entry: ArticleEntry) => Partial<ArticleEntry>;
}
const table: Record<string, Row> = {};
const on = <Creator extends ActionCreator>(
  { type }: Creator,
  keys: Row<ReturnType<Creator>>['keys'],
  change: Row<ReturnType<Creator>>['change'],
) => {
  // A second row for the same action type would replace the first.
  table[type] = { keys, change };
};

const ofPayload = ({ payload }: { payload: { articleId?: number } }) => payload.articleId;
const ofData = ({ data }: { data: ArticleActivityCounts }) => data.articleId;
/**
 * The fields are picked by name so that the rest of the reply, such as `communityActivity`, does
 * not end up in the record.
 */
const activityOf = ({ data }: { data: ArticleActivityCounts }): Partial<ArticleEntry> => {
  const { sharedCount, commentedCount, reactedCount, isMyReact, isMyCommented, isMyShare } = data;
  return { sharedCount, commentedCount, reactedCount, isMyReact, isMyCommented, isMyShare };
};

// Opening an article is reading it.
on(articleLoad, ofPayload, () => ({ newArticle: false }));

on(reactionSuccess, ofData, (action) => ({
  ...activityOf(action),
  communityId: action.data.communityActivity?.communityId ?? 0,
}));
// Zero stands for no reaction of one's own, as it does above when the reply names no activity.
on(deleteReactionSuccess, ofData, (action) => ({ ...activityOf(action), communityId: 0 }));
on(postCommentArticleSuccess, ofData, activityOf);
on(deleteCommentArticleSuccess, ofData, activityOf);
on(shareCountSuccess, ofData, activityOf);

on(articleSaveSuccess, ofPayload, ({ payload: { userNoteBookFolderId, articleNote } }) => ({
  userNoteBookFolderId,
  articleNote,
}));
on(articleUnSaveSuccess, ofPayload, () => ({ userNoteBookFolderId: undefined, userNoteBookEntry: {} }));
on(
  myNotebookDeleteSuccess,
  ({ payload }) => payload.articleId ?? [],
  (_, { userNoteBookEntry: saved }) => ({
    userNoteBookFolderId: null,
    userNoteBookEntry: saved && { ...saved, userNoteBookFolderId: null },
  }),
);

/**
 * The first id that is set decides: article 8 gives `8`, topic 3 without an article gives
 * `3_topic`. The suffix keeps equal numbers of different kinds apart.
 */
const savedKey = ({ articleId, topicId, libraryId, dictionaryId }: NotebookEntry) => {
  if (articleId) return articleId;
  if (topicId) return `${topicId}_topic`;
  return libraryId ? `${libraryId}_library` : `${dictionaryId}_dictionary`;
};
on(
  myNotebookArticlesUpdateNoteSuccess,
  ({ payload }) => savedKey(payload.data.userNoteBookEntry),
  ({ payload }, { userNoteBookEntry }) => ({
    userNoteBookEntry: { ...userNoteBookEntry, articleNote: payload.data.userNoteBookEntry.articleNote },
  }),
);

/** Keeps every article's one record true to what the member did with it, on whichever screen. */
export const articlesEntityReducer: MapReducer<'articles'> = (articles, action) => {
  const row = table[action.type];
  if (!row) return articles;
  // A row may give one key or a list, and `flat` makes a list of both. An empty list or a missing
  // id finds no record and changes nothing.
  const changed = [row.keys(action as never)].flat().flatMap((key) => {
    const entry = articles[String(key)];
    return entry ? [[key, { ...entry, ...row.change(action as never, entry) }]] : [];
  });
  // Returning the same object when nothing changed spares the selectors that depend on it a new
  // computation.
  return changed.length ? { ...articles, ...Object.fromEntries(changed) } : articles;
};
