import type { ArticleEntry } from '@/article/records/articleTypes';

/** A member as posts, comments, chat rooms and messages name them. */
export interface SocialWallUser {
  userId: number;
  displayName: string;
  userPhotoUrl?: string;
  isAdvisoryCouncil?: boolean;
}

/** A stored photo or video. */
export interface PostMediaItem {
  id: number;
  mediaUrl: string;
  fileName?: string;
}

/** A member mentioned in a text. */
export interface TaggedUser {
  userId: number;
  banned?: boolean;
  blocked?: boolean;
}

/** What a page says of itself, for the first link of a text. */
export interface LinkPreview {
  thumbnailTitle?: string;
  thumbnailIconLink?: string;
  thumbnailLink?: string;
  thumbnailSummary?: string;
  thumbnailURL?: string;
}

/** What members can write, picture and react to on the wall: a post, a comment or a reply. */
export interface WallEntry extends LinkPreview {
  user: SocialWallUser;
  createDate: string;
  /** Mentions stand in it as "@[name](id:7)". */
  content: string;
  images?: PostMediaItem[];
  videos?: PostMediaItem[];
  usersTagged?: TaggedUser[];
  likeCount: number;
  supportCount: number;
  replyCount: number;
  myLiked: boolean;
  mySupport: boolean;
  myReply: boolean;
}

export interface LibraryAttachment {
  libraryId: number;
  title: string;
  blurb?: string;
  sourceName?: string;
  sourceLink?: string;
}

export interface SocialWallPost extends WallEntry {
  postId: number;
  /** The signed-in member wrote it. */
  myPost: boolean;
  postType?: 'Library';
  libraryId?: number;
  library?: LibraryAttachment;
  article?: ArticleEntry;
}
