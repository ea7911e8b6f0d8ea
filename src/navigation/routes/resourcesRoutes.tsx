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
  ReferAFriend: { screen: ComingPage, options: { title: t('RESOURCES.REFER_A_FRIEND') } },
};

export type ResourcesParams = {
  About: undefined;
  LayoutRightSidebar: { isPage: string; title?: string };
  Fennic19: undefined;
};

export const resourcesRoutes: Entries<ResourcesParams> = {
  About: { screen: ComingPage },
  LayoutRightSidebar: { screen: ComingPage, options: { title: t('RIGHT_SIDEBAR.Resource') } },
  Fennic19: { screen: ComingPage },
};

/** Also open to those who are not signed in. */
export type LegalParams = {
  LicenseAgreement: undefined;
  PrivacyPolicy: undefined;
  CommunityGuideline: undefined;
};

export const legalRoutes: Entries<LegalParams> = {
  LicenseAgreement: { screen: ComingPage },
  PrivacyPolicy: { screen: ComingPage },
  CommunityGuideline: { screen: ComingPage },
};
