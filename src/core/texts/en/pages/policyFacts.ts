/*
 * Collects the statements that the privacy policies share, so that a correction here reaches each
 * policy that spreads `policyFacts`. Numbered headings are left to the policies, because the same
 * section has another number in each: the use of information is section 5 in one and 3 in the
 * other. The lists have gaps for the same reason. `INF_CONTENT_11` and `INF_CONTENT_12` are
 * missing here because the policies fill them differently: 11 is the words searched for in one and
 * the address of the internet connection in the other.
 */
import { maker } from '@/core/config/maker';

/**
 * Each address is used twice: inside the sentence that the reader sees and alone as the link
 * belonging to it. `COOKIE_DES_4`, for example, is "Safari: " followed by `help.safari`, and
 * `COOKIE_DES_LINK_4` is `help.safari` itself. Taking both from here keeps the link an exact part
 * of its sentence. The addresses are written without a scheme, so whatever opens one has to supply
 * it.
 */
const help = {
  chrome: 'support.google.com/chrome/answer/95647',
  microsoft: 'support.microsoft.com/help/17442',
  firefox: 'support.mozilla.org/kb/enhanced-tracking-protection-firefox-desktop',
  safari: 'support.apple.com/guide/safari/manage-cookies-sfri11471/mac',
} as const;

/** What the privacy policy says in every arrangement. */
export const policyFacts = {
  TITLE: 'Privacy Policy',
  INF_DES: 'It depends on how you use Velmora. You may give us:',
  INF_CONTENT_1: 'Your email address and password, which open your account.',
  INF_CONTENT_2: 'Your display name, which other members see.',
  INF_CONTENT_3: 'Your member type: for example, whether you have a condition or care for someone who does.',
  INF_CONTENT_4: 'What you add to your profile, such as photos, your birthday, gender, ethnicity and location.',
  INF_CONTENT_5: 'What you enter in your Patient One-Sheet, such as conditions, medications, care team and insurance.',
  INF_CONTENT_6: 'Your answers to questions and polls.',
  INF_CONTENT_7: 'Your posts, comments, photos, videos and reactions in the community.',
  INF_CONTENT_8: 'The messages between you and other members.',
  INF_CONTENT_9: 'The articles and notes that you save, and the topics that you follow.',
  INF_CONTENT_10: 'What you write to us, for example when you report a problem.',
  INF_DES_LABEL:
    'If you sign in with Facebook, Google or Apple, that service gives us your name and email address. We never see your password there.',
  INF_DES_BOT: 'Your phone or browser also tells us:',
  INF_CONTENT_13: 'The kind of device that you use, and its system.',
  INF_CONTENT_14: 'The version of the application.',
  INF_CONTENT_15: 'A number that stands for your device, so that notifications reach you.',
  PERSONAL_DES: 'We use it to:',
  PERSONAL_CONTENT_1: 'Open your account and keep it safe.',
  PERSONAL_CONTENT_2: 'Choose articles and questions that fit you.',
  PERSONAL_CONTENT_3: 'Keep your Patient One-Sheet, and make the document that you download or share.',
  PERSONAL_CONTENT_4: 'Show your posts and messages to the people they are meant for.',
  PERSONAL_CONTENT_5: 'Send you the notifications that you chose.',
  PERSONAL_CONTENT_6: 'Keep the community safe and look into reports.',
  PERSONAL_CONTENT_7: 'Find faults and make the application better.',
  ACCESS_1:
    'Other members see your display name, your profile and what you post. They do not see your Patient One-Sheet.',
  ACCESS_2:
    'Companies that work for us, for example to store data or send notifications, see what they need for that work.',
  ACCESS_3: 'Anyone who gets the link or the document of your Patient One-Sheet can read it.',
  ACCESS_4: 'Authorities can see what the law requires us to give them.',
  ACCESS_5: 'If another company takes over Velmora one day, it will get your information and must protect it as we do.',
  COOKIE_1: 'Cookies are small files that a website keeps in your browser, so that it knows you when you come back.',
  COOKIE_2: 'Our website uses cookies to keep you signed in and to count visits.',
  COOKIE_3: 'You can delete or refuse cookies in your browser. Some pages may then not work as well. Here is how:',
  COOKIE_DES_1: `Chrome: ${help.chrome}`,
  COOKIE_DES_2: `Internet Explorer: ${help.microsoft}`,
  COOKIE_DES_3: `Firefox: ${help.firefox}`,
  COOKIE_DES_4: `Safari: ${help.safari}`,
  COOKIE_DES_LINK_1: help.chrome,
  COOKIE_DES_LINK_2: help.microsoft,
  COOKIE_DES_LINK_3: help.firefox,
  COOKIE_DES_LINK_4: help.safari,
  SECURE_1:
    'Your information is encrypted on its way to us. Our servers follow HIPAA, the U.S. rules for health information.',
  DELETE_1_HIGHLIGHT: maker.mail,
  CONTACT_CONTENT_HIGHLIGHT: maker.mail,
} as const;
