import type { SocialWallUser } from '@/community/wall/socialWallTypes';

export interface ChatParticipant extends SocialWallUser {
  roomName?: string;
  userName?: string;
  userPrimaryEmail?: string;
}

/** A message; ids grow with time. */
export interface ChatMessage {
  messageId: number;
  roomId: number;
  message: string;
  user: SocialWallUser;
  createdDate: string;
  isRead: boolean;
  /** How many messages of the room its receiver has not read. */
  countUnreadMessage?: number;
  /** The name that the sending device gave it. */
  localMessageId?: string;
}

/** A conversation of two members; name, photo and `userId` are those of the other one. */
export interface ChatRoom {
  roomId: number;
  roomName: string;
  roomPhotoUrl?: string;
  userId?: number;
  /** Both members, by their ids. */
  participants: Record<string, ChatParticipant>;
  latestMessage?: ChatMessage;
  latestMessageId?: number;
  countUnreadMessage?: number;
  isBlocked?: boolean;
  isMyBlock?: boolean;
  blockerId?: number;
  reporterId?: number;
  isAdvisoryCouncil?: boolean;
}
