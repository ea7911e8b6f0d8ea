import { t } from '@/core/texts/translate';

import { ComingPage } from '../ComingPage';
import type { Entries } from './entries';
import { drawing } from './tabIcon';

export type ResourcesPageParams = {
  Resources: undefined;
  SuggestArticle: undefined;
  ReferAFriend: undefined;
};

export const resourcesPages: Entries<ResourcesPageParams> = {
  Resources: { screen: ComingPage, options: { title: t('RESOURCES.TITLE') } },
  SuggestArticle: {
    screen: ComingPage,
    options: { title: t('RESOURCES.SUGGEST_ARTICLE'), tabBarIcon: drawing('suggestArticleIcon') },
  },
  ReferAFriend: {
    screen: ComingPage,
    trackedName: 'Refer a friend',
    options: { title: t('RESOURCES.REFER_A_FRIEND') },
  },
};

type SidebarPage = 'NewFeed' | 'MyNotebook' | 'MyTopic' | 'MyDictionary' | 'Resource';

export type ResourcesParams = {
  About: undefined;
  /** The list beside a page: what is shared, suggested or was looked up there. */
  LayoutRightSidebar: { isPage: SidebarPage; title: string };
  Fennic19: { articleId: number };
};

export const resourcesRoutes: Entries<ResourcesParams> = {
  About: { screen: ComingPage },
  LayoutRightSidebar: {
    screen: ComingPage,
    trackedName: ({ title }) => title,
    options: ({ route }) => ({ title: route.params.title }),
  },
  Fennic19: { screen: ComingPage },
};

/** Also open to those who are not signed in. */
export type LegalParams = {
  LicenseAgreement: undefined;
  PrivacyPolicy: undefined;
  CommunityGuideline: undefined;
};

export const legalRoutes: Entries<LegalParams> = {
  LicenseAgreement: { screen: ComingPage, trackedName: 'License agreement' },
  PrivacyPolicy: { screen: ComingPage, trackedName: 'Privacy policy' },
  CommunityGuideline: { screen: ComingPage, trackedName: 'Community guidelines' },
};
