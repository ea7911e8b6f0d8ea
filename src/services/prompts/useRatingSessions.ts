import { useEffect } from 'react';
import { AppState } from 'react-native';

import { useMount } from '@/ui/hooks/useMount';

import { checkToShowRating, setCountBeforeShowRating } from './rateApp';

/** Counts each time that the signed-in member comes to the application, and between visits learns whether to ask. */
export const useRatingSessions = () => {
  useMount(async () => {
    await setCountBeforeShowRating();
    await checkToShowRating();
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) =>
      state === 'active' ? setCountBeforeShowRating() : checkToShowRating(),
    );
    return () => subscription.remove();
  }, []);
};
