import { navigate } from '@/navigation/NavigationService';
import type { RouteName, RouteParams } from '@/navigation/routes';

type Params = Record<string, unknown>;
/** What a screen is opened with, made from what a message says; false when it lacks something. */
type Checks = { [Name in RouteName]?: (params: Params) => RouteParams[Name] | false };

const numberOf = (value: unknown) => Number(value) || 0;
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
const nothing = () => undefined;

const plain = [
  ...['NewFeed', 'MyNotebook', 'MyTopic', 'MyDictionary', 'SuggestArticle', 'General', 'QuestionForMyEye'],
  ...['SocialWall', 'ChatList', 'ReferAFriend', 'ClinicalTrial', 'DunmereSupportNetwork', 'ZoretWarriors'],
  ...['TakeAction', 'FinancialAssistance', 'MyProfile', 'Setting', 'Feed', 'Care', 'Community', 'Resources'],
  ...['Notifications', 'CreatePost', 'EditProfileInfo', 'AddProfilePicture', 'NotificationSettings', 'ReportBug'],
  ...['AccessibilitySetting', 'ChangePassword', 'LicenseAgreement', 'PrivacyPolicy', 'CommunityGuideline'],
];

/** The screens that a message may name. */
const checks: Checks = {
  ...Object.fromEntries(plain.map((name) => [name, nothing])),
  Search: ({ searchKey }) => ({ searchKey: textOf(searchKey) }),
  Article: ({ articleId, slug, title }) =>
    !!numberOf(articleId) && !!slug && { articleId: numberOf(articleId), slug: textOf(slug), title: textOf(title) },
  PostDetail: ({ postId }) => !!numberOf(postId) && { postId: numberOf(postId) },
  RelatedResources: ({ postId }) => !!numberOf(postId) && { postId: numberOf(postId) },
  UserProfile: ({ userId }) => !!numberOf(userId) && { userId: numberOf(userId) },
  Dictionary: ({ dictionaryId }) => !!numberOf(dictionaryId) && { dictionaryId: numberOf(dictionaryId) },
  TopicArticle: ({ topicId, topic }) =>
    !!numberOf(topicId) && {
      topicId: numberOf(topicId),
      topic: textOf(topic),
      endpoint: '/v2/topic/all-article',
    },
};

/** Opens the screen that a message of our server names. A screen unknown or without what it needs stays closed. */
export const openNamedScreen = (name: string, params: Params) => {
  const checked = Object.hasOwn(checks, name) && checks[name as 'Search']?.(params);
  if (checked !== false) navigate(name as 'Search', checked);
};
