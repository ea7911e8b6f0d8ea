import { useEffect } from 'react';

import { changesOnly, RealtimeService } from '@/chat/realtime/RealtimeService';
import { useAppDispatch } from '@/core/store/hooks';

import { checkUserBanned, tellAccountDeleted } from './loginActions';

/** Ends the session of a member whose account is deleted or blocked elsewhere. */
export const useAccountWatcher = (userId: number) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const isMe = (event?: { userId: number }) => Number(event?.userId) === userId;
    const ends = [
      RealtimeService.subscribeUserDeleteAccount(changesOnly((event) => isMe(event) && dispatch(tellAccountDeleted()))),
      // It names the last one who was blocked; that may be long ago and forgiven, so the server is asked.
      RealtimeService.subscribeUserBlock((event) => isMe(event) && dispatch(checkUserBanned())),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [userId, dispatch]);
};
