import { t } from '@/core/texts/translate';

import { ComingPage } from '../ComingPage';
import type { Entries } from './entries';

export type CommunityPageParams = {
  SocialWall: undefined;
  ChatList: undefined;
};

export const communityPages: Entries<CommunityPageParams> = {
  SocialWall: { screen: ComingPage, options: { title: t('SOCIAL_WALL.TITLE') } },
  ChatList: { screen: ComingPage, options: { title: t('CHAT.TITLE') } },
};

export type CommunityParams = {
  CreatePost: { postId?: number; articleId?: number } | undefined;
  PostDetail: { postId: number };
  RelatedResources: { postId: number };
  UserProfile: { userId: number };
  ChatDetail: { room: { id: string; displayName?: string; avatarUrl?: string } };
};

export const communityRoutes: Entries<CommunityParams> = {
  CreatePost: { screen: ComingPage },
  PostDetail: { screen: ComingPage, getId: ({ params }) => `PostDetail-${params.postId}` },
  RelatedResources: { screen: ComingPage },
  UserProfile: { screen: ComingPage, getId: ({ params }) => `User-${params.userId}` },
  ChatDetail: { screen: ComingPage, getId: ({ params }) => `room-${params.room.id}` },
};

/** Opens above the screen below, which stays in sight. */
export type CommunityModalParams = {
  ListUserActions: { postId: number };
};

export const communityModals: Entries<CommunityModalParams> = {
  ListUserActions: { screen: ComingPage },
};
