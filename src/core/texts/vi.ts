import { fennic19 } from './en/pages/fennic19';
import { resources as englishResources } from './en/resources';
import { article } from './vi/article';
import { auth } from './vi/auth';
import { common } from './vi/common';
import { community } from './vi/community';
import { feed } from './vi/feed';
import { library } from './vi/library';
import { onesheet } from './vi/onesheet';
import { communityGuideline } from './vi/pages/communityGuideline';
import { licenseAgreement } from './vi/pages/licenseAgreement';
import { privacyPolicy } from './vi/pages/privacyPolicy';
import { profile } from './vi/profile';
import { resources } from './vi/resources';
import { services } from './vi/services';

/**
 * The Vietnamese texts, those of the long pages included. Some keys of the English table have no text here yet, and
 * the guide to FENNIC-19 is shown in English.
 */
export const vi = {
  ...common,
  ...services,
  ...auth,
  ...feed,
  ...article,
  ...onesheet,
  ...community,
  ...library,
  ...profile,
  ...resources,
  ...licenseAgreement,
  ...privacyPolicy,
  ...communityGuideline,
  FENNIC_19: { ...englishResources.FENNIC_19, ...fennic19.FENNIC_19 },
};
