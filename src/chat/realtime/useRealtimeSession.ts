import { useEffect, useState } from 'react';

import { useReconnect } from '@/ui/hooks/useReconnect';
import { useResume } from '@/ui/hooks/useResume';

import { RealtimeService } from './RealtimeService';
import { realtimeApi } from './realtimeApi';

const signIn = async (signal: AbortSignal) => {
  const { data: token } = await realtimeApi.getFirebaseAuthTokenApi();
  return !!token && !signal.aborted && RealtimeService.auth(token);
};

/** Signs the member in to the realtime database; true as soon as its documents can be followed. */
export const useRealtimeSession = () => {
  const [isLive, setLive] = useState(false);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    const ending = new AbortController();
    const begin = async () => {
      const isDone = await signIn(ending.signal);
      if (!ending.signal.aborted) setLive(isDone);
    };
    // The database's client is large: the first screen goes before.
    const timer = setTimeout(begin, attempt ? 0 : 2000);
    return () => {
      clearTimeout(timer);
      ending.abort();
      void RealtimeService.logout();
    };
  }, [attempt]);

  const revive = () => (isLive ? void RealtimeService.wake() : setAttempt((last) => last + 1));
  useReconnect(revive);
  useResume(revive);
  return isLive;
};
