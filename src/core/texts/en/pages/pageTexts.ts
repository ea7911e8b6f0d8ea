import type { communityGuideline } from './communityGuideline';
import type { communityGuidelineFennic } from './communityGuidelineFennic';
import type { earlierPrivacyPolicy } from './earlierPolicy';
import type { fennic19 } from './fennic19';
import type { licenseAgreement } from './licenseAgreement';
import type { licenseAgreementFennic } from './licenseAgreementFennic';
import type { privacyPolicy } from './privacyPolicy';
import type { privacyPolicyFennic } from './privacyPolicyFennic';

/** The texts of long pages. They are not loaded with the application: each page adds its own, `addTexts(fennic19)`. */
export type PageTexts = typeof licenseAgreement &
  typeof licenseAgreementFennic &
  typeof privacyPolicy &
  typeof earlierPrivacyPolicy &
  typeof privacyPolicyFennic &
  typeof communityGuideline &
  typeof communityGuidelineFennic &
  typeof fennic19;
