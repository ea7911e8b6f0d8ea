/*
 * Builds two plain tables of addresses when the module is first imported: webUrl for general links
 * and contact details, resourceLink for the resource pages and their pictures. The entries are
 * fixed at that moment from api, maker and a few literals, so a later change to those
 * configuration objects does not reach the tables. The first three entries of webUrl also depend
 * on the platform.
 */
import { Platform } from 'react-native';

import { api } from '@/core/config/api';
import { maker } from '@/core/config/maker';

/**
 * There are two branches and no third: a platform other than iOS gets the Android share address
 * and store link.
 */
const isIOS = Platform.OS === 'ios';
/**
 * Used by both tables, in pulmonary, dunmereUrl and takeActionUrl, so one change here moves all
 * three. It has no slash at the end because takeActionUrl adds its own, giving the host followed
 * by /take-action.
 */
const dunmere = 'https://www.dunmere.example.org';
/**
 * Also without a slash at the end, since each picture entry adds one before its file name. The
 * file names are parts of addresses: renaming one here needs a picture of the same name on the
 * media server.
 */
const resourceImages = `${api.baseURLMedia}/media/resources`;

/** The web addresses that the application names. */
export const webUrl = {
  velmora: isIOS ? api.webShareUrl : api.webShareUrlAndroid,
  appStoreLink: isIOS ? api.linkDownloadAppIOS : api.linkDownloadAppAndroid,
  rateAppLink: isIOS ? `${api.linkDownloadAppIOS}?action=write-review` : api.linkDownloadAppAndroid,

  home: maker.site,
  aboutUs: `${maker.site}/about-us`,
  vlmContact: `${maker.site}/contact-us`,
  needHelp: `${maker.site}/contact-us`,
  vlmFaq: `${maker.site}/faq`,
  termOfService: `${maker.site}/terms-of-use`,
  policy: `${maker.site}/privacy-policy`,
  clinicalTrials: `${maker.site}/zoret/clinical-trials`,
  emailForReport: maker.mail,
  phoneForReport: maker.phone,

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
  clinicalTrialUrl: `${maker.site}/zoret/clinical-trials/pre-screening`,
  clinicalBackground: `${resourceImages}/clinical-trails.jpg`,
  financialAssistanceUrl: 'https://assistance.example.org/patients',
  financialBackground: `${resourceImages}/financial.png`,
};
