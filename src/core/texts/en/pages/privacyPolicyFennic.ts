/*
 * Layers the Fennic privacy policy from three sources: the shared facts, then the earlier policy,
 * then its own keys. Where names meet, the later source wins, so the order of the spreads matters.
 */
import { earlierPolicy } from './earlierPolicy';
import { policyFacts } from './policyFacts';

/**
 * Sections are numbered differently here: cookies are section 5, not 8.
 * `PERSONAL_CONTENT_4_HIGHLIGHT` must match words of `PERSONAL_CONTENT_4`, which `policyFacts`
 * supplies.
 */
export const privacyPolicyFennic = {
  PRIVACY_POLICY_FENNIC: {
    ...policyFacts,
    ...earlierPolicy,
    TERM_1_ANDROID_FENNIC:
      'This policy says what Velmora for Fennic knows about you, why it is needed and what you can decide.',
    INF_LABEL: '2. What Personal Information Do We Collect?',
    INF_CONTENT_11: 'The address of your internet connection.',
    INF_CONTENT_12: 'Which pages you open and which buttons you tap.',
    PERSONAL_LABEL: '3. How Is My Personal Information Used?',
    PERSONAL_DES_ZORET: 'With your information we:',
    PERSONAL_CONTENT_4_HIGHLIGHT: 'posts and messages',
    ACCESS_LABEL: '4. Who Else Has Access to My Personal Information?',
    COOKIE_LABEL: '5. Cookies',
    SECURE_LABEL_6: '6. How Secure Is My Personal Information?',
    HOW_CONTENT_ANDROID_FENNIC:
      'Open Velmora for Fennic, go to your profile and tap “Edit profile”. You can change every entry of your Patient One-Sheet in the same way.',
    DELETE_LABEL_9: '9. How Do I Delete My Account?',
    CONTACT_LABEL_10: '10. Contacting Us',
    LABEL_UPDATE_BOLD_ANDROID_FENNIC: 'Velmora for Fennic ',
  },
} as const;
