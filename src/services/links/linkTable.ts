import { Platform } from 'react-native';

import { api } from '@/core/config/api';

const isIOS = Platform.OS === 'ios';
const maker = 'https://www.velmora.example.com';
const dunmere = 'https://www.dunmere.example.org';
const resourceImages = `${api.baseURLMedia}/media/resources`;

/** The web addresses that the application names. */
export const webUrl = {
  velmora: isIOS ? api.webShareUrl : api.webShareUrlAndroid,
  appStoreLink: isIOS ? api.linkDownloadAppIOS : api.linkDownloadAppAndroid,
  rateAppLink: isIOS ? `${api.linkDownloadAppIOS}?action=write-review` : api.linkDownloadAppAndroid,

  home: maker,
  aboutUs: `${maker}/about-us`,
  vlmContact: `${maker}/contact-us`,
  needHelp: `${maker}/contact-us`,
  vlmFaq: `${maker}/faq`,
  termOfService: `${maker}/terms-of-use`,
  policy: `${maker}/privacy-policy`,
  clinicalTrials: `${maker}/zoret/clinical-trials`,
  emailForReport: 'support@velmora.example.com',
  phoneForReport: '(555) 010-2000',

  velmoraLink: api.webUrl,
  fennic19: `${api.webUrl}/fennic-19-guide`,
  socialIsolation: `${api.webUrl}/keeping-in-touch-from-a-distance`,
  challenging: `${api.webUrl}/when-being-apart-is-hard`,
  reduceStress: `${api.webUrl}/caring-for-yourself-in-stressful-times`,
  anxiety: `${api.webUrl}/easing-anxiety-when-you-are-alone`,

  linkChore: 'https://support.google.com/chrome/answer/95647',
  linkChromeFennic: 'https://support.google.com/chrome/answer/95647?hl=en',
  linkIE: 'https://support.microsoft.com/help/17442',
  linkFirefox: 'https://support.mozilla.org/kb/enhanced-tracking-protection-firefox-desktop',
  linkSafari: 'https://support.apple.com/guide/safari/manage-cookies-sfri11471/mac',
  partnerSites: 'https://policies.google.com/technologies/partner-sites',
  european: 'https://www.edpb.europa.eu/about-edpb/about-edpb/members_en',

  symptoms: 'https://www.who.int/news-room/questions-and-answers',
  uS: 'https://www.cdc.gov/respiratory-viruses/prevention',
  SAMHSA: 'https://www.samhsa.gov/mental-health',
  nationalSuicide: 'https://988lifeline.org',
  american: 'https://www.apa.org/topics',
  national: 'https://telehealthresourcecenter.org',
  patientAdvocate: 'https://www.patientadvocate.org',
  healthWell: 'https://www.healthwellfoundation.org',
  usaGov: 'https://www.usa.gov/help-with-bills',
  goodRx: 'https://www.goodrx.com',
  pulmonary: dunmere,
};

/** What the pages of the resources show and open. */
export const resourceLink = {
  dunmereUrl: dunmere,
  dunmereBackground: `${resourceImages}/dunmere-logo.png`,
  zoretWarriorUrl: 'https://www.zoret-warriors.example.org',
  zoretWarriorsBackground: `${resourceImages}/zoret_warrriors_logo.jpg`,
  takeActionUrl: `${dunmere}/take-action`,
  takeActionBackground: `${resourceImages}/americanflag.jpg`,
  clinicalTrialUrl: `${maker}/zoret/clinical-trials/pre-screening`,
  clinicalBackground: `${resourceImages}/clinical-trails.jpg`,
  financialAssistanceUrl: 'https://assistance.example.org/patients',
  financialBackground: `${resourceImages}/financial.png`,
};
