/** What a notification leads to, as push messages and the list of notifications carry it. */
export interface NotificationData {
  notificationUuid?: string;
  pageType?: string;
  /** The screen that a notification of its own kind opens, with its parameters as JSON text. */
  routeName?: string;
  params?: string;
  screenName?: string;
  slug?: string;
  articleId?: string;
  postId?: string;
  roomId?: string;
  userId?: string;
  userPhotoUrl?: string;
  imageUrl?: string;
  roomPhotoUrl?: string;
  displayName?: string;
  currentDisplayName?: string;
  roomName?: string;
  isAdvisoryCouncil?: string;
  isShowImage?: string;
}

/** A notification as the server keeps it for the member's list. */
export interface NotificationEntry {
  notificationId: number;
  title: string;
  content: string;
  /** The picture of an article. */
  imageUrl?: string;
  /** How many events it stands for. */
  countNotification?: number;
  read: boolean;
  createDate?: string;
  /** The name that the member who caused it has by now. */
  currentDisplayName?: string;
  isAdvisoryCouncil?: boolean;
  data: NotificationData;
}
