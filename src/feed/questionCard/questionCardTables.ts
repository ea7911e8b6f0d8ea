import { functionByProject, isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import type { TextKey } from '@/core/texts/translate';
import { device } from '@/platform/device';

import type { FeedQuestion } from '../newsFeed/newsFeedTypes';

export type CardQuestionType = 'reminder' | 'multi' | 'scale' | 'fact';

/** What the server calls each kind of card. */
const cardQuestionTypeApiConvert: Partial<Record<string, CardQuestionType>> = {
  'Friendly Reminder': 'reminder',
  'Polls multiple choice': 'multi',
  'Fun facts': 'fact',
  'Polls scale': 'scale',
};

/** None for a kind that this version does not know. */
export const typeOf = ({ formSection }: FeedQuestion) => cardQuestionTypeApiConvert[formSection];

/** Polls show how the community has answered. */
export const isPoll = (question: FeedQuestion) => ['multi', 'scale'].includes(typeOf(question) ?? '');
/** The answer also goes into the One-Sheet, and the card says so. */
export const isOneSheetPoll = (question: FeedQuestion) => question.postType > 0 && typeOf(question) === 'multi';

/** The label of a card that has none of its own. */
export const cardQuestionTitleType: Record<CardQuestionType, TextKey> = {
  multi: 'QUESTION_TYPE.POLL',
  scale: 'QUESTION_TYPE.POLL',
  reminder: 'QUESTION_TYPE.REMINDER',
  fact: 'QUESTION_TYPE.FACT',
};

type HeadColor = 'primary' | 'secondary' | 'buttonSecondary' | 'pinkCare' | 'yellowLightning' | 'orangePorsche';

const all = (color: HeadColor) => ({ multi: color, reminder: color, scale: color, fact: color, posType: color });

/** The head of each kind of card; `posType` is a poll that feeds the One-Sheet. */
export const cardQuestionColor = functionByProject<Record<CardQuestionType | 'posType', HeadColor>>({
  base: { multi: 'primary', reminder: 'pinkCare', scale: 'primary', fact: 'yellowLightning', posType: 'secondary' },
  ILVO: { ...all('secondary'), multi: 'primary', scale: 'primary' },
  Ostrel: { ...all('primary'), posType: 'secondary' },
  FENNIC: all('buttonSecondary'),
  serith: all('orangePorsche'),
});

/** From the first point of a scale to the fifth. */
export const cardQuestionPollScaleColor = ['#1667A0', '#4694B4', '#9EBE3F', '#E04B93', '#AF1794'];

const community = isGetProjectConfig(flags.showTabCommunity) ? 'Community' : 'Resources';

/** The screen that an answer to a reminder opens, by its `answerSource`. */
export const cardQuestionReminderRedirect = {
  care: 'General',
  community,
  'community#!#refer_a_friend_on': device.isTablet ? community : 'ReferAFriend',
  'community#!#resourcearoundyou': community,
  profile: 'MyProfile',
  newsfeed: 'NewFeed',
  mynotebook: 'MyNotebook',
  mytopics: 'MyTopic',
  dictionary: 'MyDictionary',
  library: 'MyNotebook',
} as const;
