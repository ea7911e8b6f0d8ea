import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Runs each time when the member comes back to the application. */
export const useResume = (run: () => unknown) => {
  const resume = useEffectEvent(run);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') resume();
    });
    return () => subscription.remove();
  }, []);
};
