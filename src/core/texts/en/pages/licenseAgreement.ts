/*
 * Holds the license agreement as separate strings, which a page puts together in its own order.
 * Some passages come in two wordings, one under the plain key and one under the same key with
 * `_ZORET`; passages without such a twin have a single wording. The maker's name is put in when
 * the module is loaded, whereas `{{date}}` stays in the string to be filled in later. The Fennic
 * agreement spreads this object, so a change here reaches that one too, unless it has a key of its
 * own for the passage.
 */
import { maker } from '@/core/config/maker';

/**
 * The two wordings of the restrictions differ in length, and the "or" shows where each list ends.
 * With `RES_CONTENT_E_ZORET` ("…; or") the last item is `RES_CONTENT_F_ZORET`, which closes with a
 * full stop. The plain list has its "or" in `RES_CONTENT_F` and ends with `RES_CONTENT_G`, so
 * mixing the two breaks the sentence. Items b and c keep their letter in `RES_CONTENT_B_1` and
 * `RES_CONTENT_C_1`; the others have it in the text. `CONTACT_CONTENT_HELP` repeats words of
 * `CONTACT_CONTENT` exactly, so change both together. `MESSAGE_HEADER` has no full stop after the
 * maker's name and relies on the name to bring one.
 */
export const licenseAgreement = {
  LICENSE_AGREEMENT: {
    TITLE: 'End-User license agreement',
    LAST_UPDATE_ZORET: 'Effective March 15, 2022',
    LAST_UPDATE: 'Effective May 10, 2022',
    MESSAGE_HEADER: `This agreement is between you and ${maker.name} It says how you may use the Velmora application and what you can expect from it.`,
    MESSAGE_HEADER_2:
      'Please read it before you use the application. By using it, you agree to these terms. If you do not agree, please do not use it.',
    MESSAGE_HEADER_3:
      'Velmora gives you general information and a place to talk. It does not give medical advice and cannot replace your doctor. In an emergency, call your local emergency number.',
    SCOPE_LABEL: 'Scope of License',
    SCOPE_CONTENT_ZORET:
      'You may use the application free of charge, for yourself, on devices that you own or control. You cannot sell this right or pass it on. Pages of our partners open on their own websites, where their terms apply.',
    SCOPE_CONTENT:
      'You may use the application free of charge, for yourself, on any phone, tablet or computer that you own or control. This right is yours alone: you cannot sell it or pass it on. The application itself still belongs to Velmora Health.',
    RES_LABEL: 'Restrictions',
    RES_CONTENT: 'You agree not to:',
    RES_CONTENT_A: 'a) copy, sell, rent or lend the application;',
    RES_CONTENT_B: 'change the application, take it apart or build another one from it;',
    RES_CONTENT_B_1: 'b) ',
    RES_CONTENT_C: 'use it to harm, threaten or deceive anyone, or to break a law;',
    RES_CONTENT_C_1: 'c) ',
    RES_CONTENT_D: 'd) try to get into the accounts of other members or into our servers;',
    RES_CONTENT_E_ZORET: 'e) collect information about other members, or spread what they write here; or',
    RES_CONTENT_E: 'e) collect information about other members, or spread what they write here;',
    RES_CONTENT_F_ZORET: 'f) send advertising or harmful software, or hide our notes on copyright.',
    RES_CONTENT_F: 'f) send advertising or harmful software; or',
    RES_CONTENT_G: 'g) remove or hide our notes on copyright.',
    MODIFY_LABEL: 'Modifications to Application',
    MODIFY_CONTENT_ZORET:
      'We may add, change or end parts of the application, for a while or for good. Please install updates when they appear, because an older version may stop working.',
    MODIFY_CONTENT:
      'We keep working on the application. We may add, change or end parts of it, for a while or for good. Updates come through your app store. An older version may stop working after some time.',
    TERM_LABEL: 'Term and Termination ',
    TERM_1: 'This agreement starts when you first use the application. It lasts until you or we end it.',
    TERM_2: 'You can end it at any time: delete your account in Settings and remove the application from your device.',
    TERM_3: 'We may end it if you break this agreement or the community guidelines.',
    TERM_4: 'When your account is deleted, what you saved in it cannot be brought back.',
    TERM_5: 'If you would like to keep your Patient One-Sheet, download it before you leave.',
    TERM_6: 'What this agreement says about liability still applies after it has ended.',
    LIMIT_LABEL: 'Limitation of Liability',
    LIMIT_CONTENT:
      'We work with care, but we cannot promise that the application is always available or free of mistakes. As far as the law allows, Velmora Health is not liable for harm that comes from using the application or from relying on what you read in it. This does not touch the rights that the law gives you in any case.',
    SEVERABILITY_LABEL: 'Severability',
    SEVERABILITY_CONTENT:
      'If a court finds that one part of this agreement is not valid, all its other parts still apply.',
    AMEND_LABEL: 'Amendments to this Agreement',
    AMEND_CONTENT:
      'We may change this agreement. This page always shows the latest version and its date. If you go on using the application after a change, you agree to the new terms.',
    CONTACT_LABEL: 'Contact Information',
    CONTACT_CONTENT: 'If anything in this agreement is not clear, please contact us.',
    CONTACT_CONTENT_HELP: 'contact us',
    HISTORY_LABEL: 'History of Changes',
    HISTORY_CONTENT: 'March 15, 2022: first published',
    DATE_LAST_REVISION: 'Date of last revision, {{date}}',
  },
} as const;
