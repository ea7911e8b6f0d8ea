/** The news feed and its cards. */
export const feed = {
  NEW_FEED: {
    TITLE: 'Newsfeed',
    NEW_FOR_ME: 'New For Me',
    MY_NOTEBOOK: 'My Notebook',
    MY_TOPIC: 'My Topics',
    DICTIONARY: 'Dictionary',
    MAIL_BOX: 'Mailbox',
    LIBRARY: 'Library',
    NEW_POST: '{{n}} new post',
    NEW_POSTS: '{{n}} new posts',
    NO_ARTICLE: 'No articles, yet',
    ACCESS_NAV_ARTICLE: 'Navigates to article detail screen',
    NEW_ARTICLE: 'New article: ',
    YOU_HAVE_NEW_ARTICLES: 'New articles for you',
  },
  QUESTION_TYPE: {
    REMINDER: 'Friendly Reminder:',
    POLL: 'Take a Poll!',
    FACT: 'Fun Facts!',
  },
  CARD_QUESTION: {
    CLOSE_CARD_QUESTION: 'Close card question',
    TITLE_RESULT: 'This is how the community responded:',
  },
  CARD_GUIDE: {
    FENNIC_19: 'FENNIC-19',
    QUICK_GUIDE: 'Quick guide',
    NEW_CLINICAL: 'New Clinical Trial for ZRX Available! Click Here To Find Out If You Qualify',
  },
  CARD_DISPLAY_NAME: {
    HELLO_AGAIN: 'Hello again!',
    HAVE_YOU_ADDED: 'Have you added your display name yet?',
    UPDATE_YOUR_PROFILE: 'Update your profile',
  },
  CARD_MEASURING_IMPACT: {
    EXIT: 'Exit',
  },
} as const;
