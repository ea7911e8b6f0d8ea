/*
 * Completes the shared policy facts to the full policy of eighteen numbered sections. The facts
 * are spread first, and the keys below add the headings, the legal parts and the list items that
 * the facts leave out. The numbering of the lists runs through both sources: of what is collected,
 * items 1 to 10 and 13 to 15 come from `policyFacts`, 11, 12 and 16 to 19 from here. To read or
 * change a section you therefore need both objects. The maker's name, mail and postal address are
 * put in at load time, while `{{date}}` is left to be filled in later.
 */
import { maker } from '@/core/config/maker';

import { policyFacts } from './policyFacts';

/**
 * Section numbers are part of the headings, and some keys repeat them (`HOW_LABEL_9`), so a new
 * section means renumbering by hand. A `HIGHLIGHT` text must stay an exact part of its sentence:
 * "terms of use" stands in `ACCESS_7` word for word. `ACCESS_2_1` says "One of them" and makes
 * sense only after `ACCESS_2`, which names the companies. `DELETE_NEW_1` to `DELETE_NEW_9` are
 * three items of three pieces each, letter, lead and rest: "(a) ", "Contact us ", "at …". The
 * spaces at the ends join the pieces, so do not trim them. No key here repeats one of
 * `policyFacts`; one that did would replace the shared text silently.
 */
export const privacyPolicy = {
  PRIVACY_POLICY: {
    ...policyFacts,

    INTRODUCE: '1. Introduction',
    INTRODUCE_1:
      'Velmora is a community for people who live with a long-term condition. This policy says what we know about you, why we need it and what you can decide.',
    INTRODUCE_2: `“We” means ${maker.name} “Personal information” is anything that says something about you, including your health.`,
    INTRODUCE_3: 'You choose what you tell us about your health. Leave out what you would rather keep to yourself.',

    CHANGE_PRIVACY_POLICY: '2. Changes to Our Privacy Policy',
    NOTE_VELMORA:
      'We may change this policy, for example when the application learns something new. This page always shows the latest version. You find its date at the end.',

    INF_LABEL: '3. What Personal Information Do We Collect?',
    INF_CONTENT_11: 'The words that you search for.',
    INF_CONTENT_12: 'The email addresses of people whom you invite or share something with.',
    INF_CONTENT_16: 'The address of your internet connection.',
    INF_DES_BOT_APP: 'While you use the application, we also note:',
    INF_CONTENT_17: 'Which pages you open and which buttons you tap.',
    INF_CONTENT_18: 'Which articles you read, share and find useful.',
    INF_CONTENT_19: 'What went wrong, if the application stops working.',

    COLLECT_PERSONAL_LABEL: '4. When Do We Collect Your Personal Information?',
    COLLECT_PERSONAL_DES: 'We collect it when you:',
    COLLECT_PERSONAL_1: 'Create an account or sign in.',
    COLLECT_PERSONAL_2: 'Fill in your profile or your Patient One-Sheet.',
    COLLECT_PERSONAL_3: 'Read, search, save or share something.',
    COLLECT_PERSONAL_4: 'Answer a question, write a post or send a message.',
    COLLECT_PERSONAL_5: 'Write to us.',

    PERSONAL_LABEL: '5. How Is My Personal Information Used?',

    ACCESS_LABEL: '6. Who Else Has Access to My Personal Information?',
    ACCESS_DES: 'Most of what you tell us stays between you and us. There are some exceptions:',
    ACCESS_2_1: 'One of them counts visits for us. See how it uses this information.',
    ACCESS_2_1_HIGHLIGHT: 'how it uses this information',
    ACCESS_DES_2: 'When you share something yourself, please keep in mind:',
    ACCESS_6: 'Every member can read what you write in the community.',
    ACCESS_7: 'Our terms of use say what is allowed there.',
    ACCESS_7_HIGHLIGHT: 'terms of use',
    ACCESS_8: 'What others have read or saved cannot be taken back.',
    ACCESS_9: 'Links may lead to websites of others, which have policies of their own.',
    ACCESS_10: 'We do not sell your personal information.',
    ACCESS_11: 'We do not use it for marketing or advertising.',
    ACCESS_12:
      'We may publish numbers about the whole community, such as the results of a poll. They do not show who answered what.',
    ACCESS_13: 'If you are not sure who can see something, ask us before you share it.',

    LEGAL: '7. Legal Basis for Processing Personal Data',
    LEGAL_DES: 'In some countries the law asks us to name our reasons for using your personal data. They are:',
    LEGAL_1: 'Your consent, which you can take back at any time.',
    LEGAL_2: 'Our agreement with you: without some data we cannot run your account.',
    LEGAL_3: 'Our interest in keeping Velmora safe and making it better.',
    LEGAL_DES_2: 'We use information about your health only with your consent.',
    LEGAL_DES_3: 'In detail:',
    LEGAL_4: 'Your account: our agreement with you.',
    LEGAL_5: 'Your Patient One-Sheet: your consent.',
    LEGAL_6: 'Your answers to questions and polls: your consent.',
    LEGAL_7: 'Your posts and messages: our agreement with you.',
    LEGAL_8: 'Notifications: your consent.',
    LEGAL_9: 'Counting visits and finding faults: our interest in a better application.',
    LEGAL_10: 'Answering authorities: our duty under the law.',
    LEGAL_DES_4: 'To take back your consent, delete the information in the application or write to us.',
    LEGAL_DES_5: 'You do not have to give us any data. Without an email address, though, we cannot open an account.',

    COOKIE_LABEL: '8. Cookies',

    HOW_LABEL_9: '9. How Do I Edit My Personal Information?',
    HOW_DES:
      'Open your profile and tap “Edit profile”. In your Patient One-Sheet you can change or delete every entry. If you cannot change something yourself, write to us.',

    DELETE_LABEL_10: '10. How Do I Delete My Membership Account and Data?',
    DELETE_DES: 'You can leave at any time. Here is what you can do:',
    DELETE_NEW_1: '(a) ',
    DELETE_NEW_2: 'Contact us ',
    DELETE_NEW_3: `at ${maker.mail} and ask us to delete your account.`,
    DELETE_NEW_4: '(b) ',
    DELETE_NEW_5: 'Do it yourself: ',
    DELETE_NEW_6: 'open Settings and tap “Delete account”.',
    DELETE_NEW_7: '(c) ',
    DELETE_NEW_8: 'Keep your account ',
    DELETE_NEW_9: 'and delete only some posts, comments, saved articles or entries of your Patient One-Sheet.',
    DELETE_NEW_10:
      'When your account is deleted, so are your saved articles, your Patient One-Sheet, your posts and your comments. We cannot bring them back.',

    SECURE_LABEL_11: '11. How secure is my personal information?',
    SECURE_7:
      'Still, no system is perfectly safe. Choose a password that you use nowhere else. Tell us if you think that somebody else has used your account.',

    RETENTION: '12. Retention of Personal Data',
    RETENTION_1: 'We keep your personal data for as long as you have an account.',
    RETENTION_2: 'When your account is deleted, we delete them, unless the law tells us to keep something.',
    RETENTION_3: 'Numbers that do not show who you are may stay.',

    CHILDREN: '13. Children Under the Age of 18',
    CHILDREN_DES: `Velmora is for adults. If you think that a child has given us personal information, write to ${maker.mail} and we will delete it.`,

    TRANSFER: '14. Transfer of Personal Information',
    TRANSFER_DES:
      'Our servers are in the United States. If you live in another country, your information is sent there. The laws on privacy may differ, but this policy applies everywhere.',

    DATA_CONTROLLER: '15. Data Controller',
    DATA_CONTROLLER_1: `The data controller is the company that decides how personal data are used. For Velmora it is ${maker.name}`,
    DATA_CONTROLLER_2: `Write to ${maker.mail} or to:`,
    DATA_CONTROLLER_3: maker.name,
    DATA_CONTROLLER_4: maker.street,
    DATA_CONTROLLER_5: maker.town,

    EUROPEAN: '16. European User Rights',
    EUROPEAN_DES: 'If you live in Europe, the law gives you these rights:',
    EUROPEAN_1: 'Access: you can ask what we know about you and get a copy.',
    EUROPEAN_HIGHLIGHT_1: 'Access:',
    EUROPEAN_2: 'Correction: you can have mistakes put right.',
    EUROPEAN_HIGHLIGHT_2: 'Correction:',
    EUROPEAN_3: 'Deletion: you can have your data deleted.',
    EUROPEAN_HIGHLIGHT_3: 'Deletion:',
    EUROPEAN_4: 'Restriction: you can ask us to keep your data without using them.',
    EUROPEAN_HIGHLIGHT_4: 'Restriction:',
    EUROPEAN_5: 'Portability: you can take your data to another service.',
    EUROPEAN_HIGHLIGHT_5: 'Portability:',
    EUROPEAN_6: 'Objection: you can say no to a use that rests on our own interest.',
    EUROPEAN_HIGHLIGHT_6: 'Objection:',
    // The page makes a link of every "here" in this text.
    EUROPEAN_7: 'you can turn to the data protection authority of your country. Find its address here.',
    EUROPEAN_7_HIGHLIGHT: 'here',
    EUROPEAN_7_BOLD: 'Complaint: ',
    EUROPEAN_DES_BOT: 'Using these rights costs you nothing.',

    EXERCISING: '17. Exercising Your Rights',
    EXERCISING_DES_1: `To use one of your rights, write to ${maker.mail} or to:`,
    EXERCISING_DES_2: 'Please tell us:',
    EXERCISING_1: 'Your name and the email address of your account.',
    EXERCISING_2: 'Which right you would like to use.',
    EXERCISING_3: 'Which information it is about.',
    EXERCISING_DES_BOT: 'We may ask you a question to make sure that it is really you. We answer within one month.',

    CONTACT_LABEL_18: '18. Contacting Us',
    CONTACT_US: 'Do you have a question about your privacy? We are happy to help. Write to ',

    DATE_LAST_REVISION: 'Date of last revision, {{date}}',
  },
} as const;
