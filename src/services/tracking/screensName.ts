/** The names under which the tracker counts the pages of a signed-in member. */
const screensNameApp = {
  Search: 'Search',
  NewFeed: 'New for me',
  Article: 'Articles',
  Notebook: 'Notebook',
  MyTopic: 'Topics',
  MyDictionary: 'Dictionary',
  MyProfile: 'Profile',
  General: 'Care',
  TestLab: 'Tests and Labs',
  Resources: 'Resources',
  Dunmere: 'Dunmere support network',
  ZoretWarriors: 'Zoret warriors',
  TakeAction: 'Take action',
  ClinicalTrial: ' Clinical trials search',
  FinancialAssistance: 'Financial assistance',
  ReferAFriend: 'Refer a friend',
  SuggestArticle: 'Suggest an article',
  Setting: 'Settings',
  Community: 'Community',
  Notifications: 'Notifications',
  SocialWall: 'Community',
  Reaction: 'Article react',
  ShareArticle: 'Article share',
  ShareArticleWithLink: 'Article share',
  Notification: 'Notifications',
  NotificationSettings: 'Notifications',
  SaveArticle: 'Articles',
  MyNotebook: 'Notebook',
  EditProfileInfo: 'Profile',
};

/**
 * Kept apart from the table above, since signing up comes before there is a signed-in member.
 */
const screenNameAuth = { SignUp: 'Sign Up' };

/**
 * The one table that `trackScreenView` looks in. Several routes may share a name: `Article` and
 * `SaveArticle` both count as 'Articles'. A route that is not listed goes to the tracker under its
 * own title.
 */
export const screensName = { ...screensNameApp, ...screenNameAuth };
