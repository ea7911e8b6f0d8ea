import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppSelector } from '@/core/store/hooks';

/** Runs each time when the device is connected again, to try once more what has failed meanwhile. */
export const useReconnect = (run?: () => void) => {
  const isConnected = useAppSelector((state) => state.network.isConnected);
  const wasConnected = useRef(isConnected);
  const retry = useEffectEvent(() => run?.());
  useEffect(() => {
    if (isConnected && !wasConnected.current) retry();
    wasConnected.current = isConnected;
  }, [isConnected]);
};
