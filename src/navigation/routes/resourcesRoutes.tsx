/*
 * Describes the resource pages, the routes around them and the legal texts, all shown by
 * `ComingPage`. tabs.tsx spreads the pages over several bars: `SuggestArticle` goes to the feed,
 * `ReferAFriend` to both the community and the resources, and `ReSources` replaces the whole
 * resources bar on tablets. The legal routes have a table of their own, so they can be registered
 * without the rest.
 */
import { t } from '@/core/texts/translate';

import { ComingPage } from '../ComingPage';
import type { Entries } from './entries';
import { drawing, icon } from './tabIcon';

export type ResourcesPageParams = {
  SuggestArticle: undefined;
  ReferAFriend: undefined;
  ClinicalTrial: undefined;
  DunmereSupportNetwork: undefined;
  ZoretWarriors: undefined;
  TakeAction: undefined;
  FinancialAssistance: undefined;
  /** All of these on one page, for tablets. */
  ReSources: undefined;
};

export const resourcesPages: Entries<ResourcesPageParams> = {
  SuggestArticle: {
    screen: ComingPage,
    options: { title: t('RESOURCES.SUGGEST_ARTICLE'), tabBarIcon: icon('envelope-simple') },
  },
  ReferAFriend: {
    screen: ComingPage,
    trackedName: 'Refer a friend',
    options: { title: t('RESOURCES.REFER_A_FRIEND'), tabBarIcon: icon('envelope-simple') },
  },
  ClinicalTrial: { screen: ComingPage, options: { title: t('RESOURCES.CLINICAL_TRIAL') } },
  DunmereSupportNetwork: {
    screen: ComingPage,
    options: { title: t('RESOURCES.DUNMERE_SUPPORT_NETWORK'), tabBarIcon: icon('map-pin-fill') },
  },
  ZoretWarriors: {
    screen: ComingPage,
    options: { title: t('RESOURCES.ZORET_WARRIORS'), tabBarIcon: drawing('userWifiSubMenu') },
  },
  TakeAction: {
    screen: ComingPage,
    options: { title: t('RESOURCES.TAKE_ACTION'), tabBarIcon: drawing('userWifiSubMenu') },
  },
  FinancialAssistance: {
    screen: ComingPage,
    options: { title: t('RESOURCES.FINANCIAL_ASSISTANCE'), tabBarIcon: icon('link-bold') },
  },
  ReSources: { screen: ComingPage },
};

/**
 * Four of these names are also route names of feed tabs, and tabs.tsx casts the open tab's name to
 * this type. Rename one there and it must be renamed here, as the cast hides a mismatch from the
 * compiler.
 */
export type SidebarPage = 'NewFeed' | 'MyNotebook' | 'MyTopic' | 'MyDictionary' | 'Resource';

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
    // The caller's title serves twice, in the analytics and in the header: { isPage: 'MyTopic',
    // title: 'Topics' } is tracked and shown as 'Topics'.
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
