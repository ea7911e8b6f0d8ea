/*
 * Builds the community guideline of the Fennic edition from the common one, adding a guide to the
 * chat and words about the council. It has a top-level key of its own, so both guidelines can be
 * among the loaded texts at once.
 */
import { communityGuideline } from './communityGuideline';

/**
 * The spread has to stay first: a key written below it replaces the common text of the same name,
 * while a spread at the end would bring the common text back.
 */
export const communityGuidelineFennic = {
  COMMUNITY_GUIDELINE_FENNIC: {
    ...communityGuideline.COMMUNITY_GUIDELINE,
    VELMORA_HEALTH:
      'Velmora Health and the council share general information. They cannot examine you or give you medical advice. What is known about FENNIC-19 can change, so please ask your doctor what is right for you.',
    PROHIBITED_3: 'Claims about FENNIC-19 or its treatment that you know to be false.',
    HOW_TO_USE_TITLE: 'How to Use the Community Chat',
    COMMUNITY_CHAT_1: 'To write a post, tap “What’s on your mind?”.',
    COMMUNITY_CHAT_2: 'To answer a post, tap “Comment”.',
    COMMUNITY_CHAT_3: 'To cheer somebody up without words, tap “Like” or “Support”.',
    COMMUNITY_CHAT_4: 'To mention a member, type @ and the first letters of the name.',
    COMMUNITY_CHAT_5: 'To write to a member alone, open their profile and send a message.',
    COMMUNITY_CHAT_6: 'To change or delete a post of yours, open its menu.',
    COMMUNITY_CHAT: 'The Community Chat is open at any time. You may also just read along.',
    COMMUNITY_CHAT_CONTENT_EAC_1:
      'Our Expert Advisory Council is a group of people with special knowledge or long experience of FENNIC-19.',
    COMMUNITY_CHAT_CONTENT_EAC_2:
      'They answer questions when they can. You can tell them by the badge on their picture.',
    COMMUNITY_CHAT_CONTENT_FOOTER: 'Thank you for making this a good place to be.',
  },
} as const;
