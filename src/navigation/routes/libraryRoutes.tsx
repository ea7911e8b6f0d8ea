import { t } from '@/core/texts/translate';

import { ComingPage } from '../ComingPage';
import type { Entries } from './entries';
import { drawing, icon } from './tabIcon';

export type LibraryPageParams = {
  MyNotebook: undefined;
  MyTopic: undefined;
  MyDictionary: undefined;
};

export const libraryPages: Entries<LibraryPageParams> = {
  MyNotebook: {
    screen: ComingPage,
    options: { title: t('NEW_FEED.MY_NOTEBOOK'), tabBarIcon: icon('bookmark-simple') },
  },
  MyTopic: { screen: ComingPage, options: { title: t('NEW_FEED.MY_TOPIC'), tabBarIcon: icon('ios-list') } },
  MyDictionary: { screen: ComingPage, options: { title: t('MY_DICTIONARY.TITLE'), tabBarIcon: drawing('bookStar') } },
};

export type LibraryParams = {
  Search: { searchKey?: string; filter?: string } | undefined;
  SaveArticleSearch: undefined;
  NotebookArticle: { userNoteBookFolderId: number };
  TopicArticle: { topicId: number };
  Dictionary: { dictionaryId: number };
};

export const libraryRoutes: Entries<LibraryParams> = {
  Search: { screen: ComingPage, options: { title: t('SEARCH.TITLE') } },
  SaveArticleSearch: { screen: ComingPage },
  NotebookArticle: { screen: ComingPage },
  TopicArticle: { screen: ComingPage, getId: ({ params }) => `TopicArticle-${params.topicId}` },
  Dictionary: { screen: ComingPage, getId: ({ params }) => `Dictionary-${params.dictionaryId}` },
};
