/*
 * Describes what the member keeps or looks up: three pages that tabs.tsx sets among the feed's
 * tabs, and the routes opened from elsewhere, such as the search or a single topic. The entries
 * share one component, `ComingPage`, and differ in parameters, header and id.
 */
import { t } from '@/core/texts/translate';

import { ComingPage } from '../ComingPage';
import { getNavOptModal } from '../headerOptions';
import type { Entries } from './entries';
import { icon } from './tabIcon';

export type LibraryPageParams = {
  MyNotebook: undefined;
  MyTopic: undefined;
  MyDictionary: undefined;
};

export const libraryPages: Entries<LibraryPageParams> = {
  MyNotebook: {
    screen: ComingPage,
    trackedName: 'Notebook',
    options: { title: t('NEW_FEED.MY_NOTEBOOK'), tabBarIcon: icon('bookmark-simple') },
  },
  MyTopic: {
    screen: ComingPage,
    trackedName: 'Topics',
    options: { title: t('NEW_FEED.MY_TOPIC'), tabBarIcon: icon('list-bullets') },
  },
  MyDictionary: {
    screen: ComingPage,
    trackedName: 'Dictionary',
    options: { title: t('MY_DICTIONARY.TITLE'), tabBarIcon: icon('book-open') },
  },
};

export type LibraryParams = {
  /**
   * The search may be opened with no parameters at all, so its page must not count on an object
   * being there.
   */
  Search: { searchKey?: string; filter?: string; isAddMyNoteBook?: boolean } | undefined;
  /** The search result that is saved. */
  SaveArticleSearch: { param: object };
  NotebookArticle: { userNoteBookFolderId: number; articleCount?: number; userFolder?: string; isParent?: boolean };
  /**
   * `topic` is more than a label: the page's id is built from it, so 'Sleep' gives
   * 'TopicArticle-Sleep'. `topicId` has no part in the id.
   */
  TopicArticle: {
    topicId: number;
    topic: string;
    userTopicId?: number;
    /** All articles of the topic or those that the member has saved. */
    endpoint: '/v2/topic/all-article' | '/v2/topic/save-article';
    isShowTopicTitle?: boolean;
  };
  Dictionary: { dictionaryId: number };
};

export const libraryRoutes: Entries<LibraryParams> = {
  Search: { screen: ComingPage, options: { title: t('SEARCH.TITLE') } },
  SaveArticleSearch: { screen: ComingPage, options: getNavOptModal(t('SAVE_ARTICLE_SEARCH.TITLE')) },
  NotebookArticle: { screen: ComingPage },
  TopicArticle: { screen: ComingPage, getId: ({ params }) => `TopicArticle-${params.topic}` },
  Dictionary: {
    screen: ComingPage,
    trackedName: 'Dictionary definition',
    // Definitions 3 and 8 get ids of their own, so one can be opened above the other.
    getId: ({ params }) => `Dictionary-${params.dictionaryId}`,
  },
};
