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

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt begins anew
  useEffect(() => {
    const ending = new AbortController();
    void signIn(ending.signal).then((isDone) => !ending.signal.aborted && setLive(isDone));
    return () => {
      ending.abort();
      void RealtimeService.logout();
    };
  }, [attempt]);

  const revive = () => (isLive ? void RealtimeService.wake() : setAttempt((last) => last + 1));
  useReconnect(revive);
  useResume(revive);
  return isLive;
};
