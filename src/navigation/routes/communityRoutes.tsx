/*
 * Describes the community's routes in three tables: pages that stand side by side as tabs, pages
 * that are opened on their own, and a modal. Each entry uses the same component, `ComingPage`, so
 * the routes differ in their parameters, tracked names, ids and options alone. Where a route can
 * be open for several posts, members or rooms, its `getId` builds the id from the parameter that
 * tells them apart.
 */
import type { ArticleEntry } from '@/article/records/articleTypes';
import type { SocialWallUser } from '@/community/wall/socialWallTypes';
import { t } from '@/core/texts/translate';

import { ComingPage } from '../ComingPage';
import type { Entries } from './entries';
import { icon } from './tabIcon';

export type CommunityPageParams = {
  SocialWall: undefined;
  ChatList: undefined;
};

/**
 * tabs.tsx takes these entries by name for the tabs of the community, so a renamed key must be
 * renamed there too.
 */
export const communityPages: Entries<CommunityPageParams> = {
  SocialWall: {
    screen: ComingPage,
    trackedName: 'Community',
    options: { title: t('SOCIAL_WALL.TITLE'), tabBarIcon: icon('user') },
  },
  ChatList: {
    screen: ComingPage,
    trackedName: 'Messages list',
    options: { title: t('CHAT.TITLE'), tabBarIcon: icon('chats') },
  },
};

export type CommunityParams = {
  /** Without parameters a new post; else what is edited, answered or shared. */
  CreatePost:
    | {
        post?: object;
        postId?: number;
        parentCommentId?: number;
        /**
         * Any one of the three comment flags makes the page count as a comment in the analytics;
         * see `isComment`.
         */
        isCommunityComment?: boolean;
        isCommunityReplyComment?: boolean;
        isEditCommunityComment?: boolean;
        library?: object;
        article?: ArticleEntry;
        eventLabel?: string;
      }
    | undefined;
  PostDetail: { postId: number; isFocusInputReply?: boolean };
  RelatedResources: { postId: number };
  /** `user` is shown until the profile is loaded. */
  UserProfile: { userId: number; user?: Partial<SocialWallUser>; numberPopTo?: number; isFromMention?: boolean };
  /**
   * The room is nested one level down and its id is a string, unlike the numeric ids of posts and
   * members.
   */
  ChatDetail: {
    room: {
      id: string;
      userId?: number;
      displayName?: string;
      avatarUrl?: string;
      isAdvisoryCouncil?: boolean;
      /** The room is known by its id alone. */
      isLoadRoomDetail?: boolean;
    };
  };
};

/**
 * The optional chaining is needed because a new post may be opened without parameters; the result
 * is then undefined and counts as no comment. { isEditCommunityComment: true } gives true, {
 * article } gives undefined.
 */
const isComment = (params: CommunityParams['CreatePost']) =>
  params?.isCommunityComment || params?.isCommunityReplyComment || params?.isEditCommunityComment;

export const communityRoutes: Entries<CommunityParams> = {
  CreatePost: {
    screen: ComingPage,
    trackedName: (params) => (isComment(params) ? 'Comment post' : 'Create post'),
    options: { animation: 'slide_from_bottom' },
  },
  PostDetail: {
    screen: ComingPage,
    trackedName: 'Post detail',
    // Post 12 gets 'PostDetail-12', so a second post opens beside it instead of taking its place.
    getId: ({ params }) => `PostDetail-${params.postId}`,
  },
  RelatedResources: { screen: ComingPage, trackedName: 'Related resources' },
  UserProfile: {
    screen: ComingPage,
    trackedName: 'Profile preview',
    getId: ({ params }) => `User-${params.userId}`,
  },
  ChatDetail: {
    screen: ComingPage,
    trackedName: 'Message detail',
    getId: ({ params }) => `room-${params.room.id}`,
  },
};

/** Opens above the screen below, which stays in sight. */
export type CommunityModalParams = {
  ListUserActions: { postId: number };
};

export const communityModals: Entries<CommunityModalParams> = {
  ListUserActions: { screen: ComingPage, trackedName: 'Reactions list' },
};
