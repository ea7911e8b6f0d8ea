/** Notifications, prompts and the right sidebar. */
export const services = {
  NOTIFICATIONS: {
    NO_ITEM: "You're all caught up!",
    MARK_ALL_READ: 'Mark All as Read',
    MARK_ALL_READ_WARNING: 'Do you want to mark all notifications as read?',
    TITLE_COMMENT_POST: '{{name}} commented on your post',
  },
  UPDATE_APP: {
    APP_AVAILABLE: 'A new version is ready',
    NEW_VERSION_MESSAGE: 'Version {{v}} is here, with small fixes and improvements.',
    UPDATE_NOW: 'Update Now',
    LATER: 'Later',
    NOT_NOW: 'Not now',
    UPDATE_APP_MESSAGE:
      'We added new features and fixed a few bugs to make sure your experience is as smooth as possible.',
    TIME_TO_UPDATE: "It's time to update!",
    ENJOYING: 'Enjoying',
  },
  RIGHT_SIDEBAR: {
    NewFeed: 'In the Community',
    MyNotebook: 'Recently Shared by Me',
    MyTopic: 'You May Also Want to Follow',
    MyDictionary: 'My Recent Terms',
    TITLE: 'In the Community',
    COPY: 'Copy',
    NO_ITEM_MY_TOPIC: 'No new topics to suggest right now',
    Resource: 'In the Community',
    ACCESS_NOTIFICATIONS: 'Notifications',
    ACCESS_NAV_NOTIFICATIONS: 'Navigates to notifications screen',
    ACCESS_IN_COMMUNITY: 'In the community',
    ACCESS_NAV_IN_COMMUNITY: 'Navigates to in the community',
    ACCESS_SEARCH: 'Search',
    ACCESS_NAV_SEARCH: 'Navigates to Search screen',
    ACCESS_FOLLOW: 'Follow: ',
  },
} as const;
