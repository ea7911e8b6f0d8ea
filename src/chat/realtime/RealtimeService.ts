import type { CommunityCounts } from '@/community/wall/socialWallActions';
import { api } from '@/core/config/api';
import type { connectRealtimeDatabase } from '@/platform/realtimeDatabase';

import type { ChatMessage, ChatRoom } from '../chatTypes';

type Listener<Data> = (data: Data) => void;
/** Ends what a subscription has begun. */
export type End = () => void;

interface ProfileUpdateEvent {
  userUpdateProfileId: number;
  displayName: string;
  userPhotoUrl: string;
}
interface ChatBanEvent {
  /** Who has reported and blocked whom. */
  reportUserId: number;
  blockUserId: number;
}

const { firebaseApiKey: apiKey, firebaseProjectId: projectId } = api;
/** A build without a project of its own follows the development server, or nothing. */
export const isRealtimeOffered = !!projectId || api.isDevServer;
const settings = () => (projectId ? { apiKey, projectId } : { apiKey: 'none', projectId: 'dev', standIn: api.baseURL });

let database: Awaited<ReturnType<typeof connectRealtimeDatabase>> | undefined;
let lastSignIn = 0;

const nothing: End = () => undefined;
const watch = <Data>(path: string, onData: Listener<Data | undefined>): End =>
  database?.watchDocument(path, (data) => onData(data as Data | undefined)) ?? nothing;

/**
 * The server's news as they happen. Each subscription gives the function that ends it; a document that does not exist
 * counts as undefined.
 */
export const RealtimeService = {
  /** Tells whether the database can be followed now. */
  auth: async (token: string) => {
    const signIn = ++lastSignIn;
    const { connectRealtimeDatabase } = await import('@/platform/realtimeDatabase');
    const opened = await connectRealtimeDatabase(token, settings()).catch(() => undefined);
    if (signIn === lastSignIn) database = opened;
    // The member has left meanwhile.
    else await opened?.close();
    return !!opened && opened === database;
  },
  logout: async () => {
    lastSignIn++;
    const open = database;
    database = undefined;
    await open?.close();
  },
  wake: async () => database?.wake(),

  /** All rooms of the member at first, then those that are new or have changed. */
  subscribeRoomChat: (userId: number, onRooms: Listener<ChatRoom[]>): End =>
    database?.watchQuery('rooms', [`participants.${userId}.userId`, '==', userId], (_, changed) => {
      if (changed.length) onRooms(changed as ChatRoom[]);
    }) ?? nothing,
  /** Every message after the given one, each time that another arrives. */
  subscribeMessageChat: (
    roomId: number,
    lastMessageId: number,
    onMessages: Listener<ChatMessage[]>,
  ): End | undefined =>
    roomId > 0 && lastMessageId >= 0
      ? database?.watchQuery(`rooms/${roomId}/messages`, ['messageId', '>', lastMessageId], (all) => {
          if (all.length) onMessages(all as ChatMessage[]);
        })
      : undefined,
  subscribeUpdateProfile: (onUpdate: Listener<ProfileUpdateEvent>): End =>
    database?.watchQuery('events', ['eventType', '==', 'eventUpdateProfile'], (all) => {
      for (const update of all) onUpdate(update as ProfileUpdateEvent);
    }) ?? nothing,

  subscribeUserBlock: (onBan: Listener<{ userId: number } | undefined>) => watch('events/banned', onBan),
  subscribeUserBlockChat: (onBlock: Listener<ChatBanEvent | undefined>) => watch('events/bannedChat', onBlock),
  subscribeUserDeleteAccount: (onDeletion: Listener<{ userId: number } | undefined>) =>
    watch('events/deleted', onDeletion),

  subscribeCountNewPostCommunity: (userId: number, onCounts: Listener<CommunityCounts | undefined>) =>
    watch(`posts/${userId}`, onCounts),
  subscribeRecommendation: (userId: number, onChange: Listener<unknown>) =>
    watch(`recommendations/${userId}`, onChange),
};

/** For documents whose changes alone are news: what they hold when one begins to listen is known already. */
export const changesOnly = <Data>(onChange: Listener<Data>): Listener<Data> => {
  let isFirst = true;
  return (data) => {
    if (!isFirst) onChange(data);
    isFirst = false;
  };
};
