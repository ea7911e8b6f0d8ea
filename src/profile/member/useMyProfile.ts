import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';

import { requestFetchMyProfile } from './myProfileActions';

/** The own profile. When it is missing, the screen loads it each time it is opened or returned to. */
export const useMyProfile = () => {
  const dispatch = useAppDispatch();
  const profile = useAppSelector((state) => state.myProfileReducer.response);
  const isFocused = useIsFocused();
  const isLoading = profile.userPhotoUrl === -1 && !profile.userId;
  const hasFailed = !profile.userId && !isLoading;
  const reload = () => dispatch(requestFetchMyProfile());

  // Before anything is drawn: nothing has failed yet.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a failure must not start the next try by itself
  useLayoutEffect(() => {
    if (isFocused && hasFailed) reload();
  }, [isFocused]);
  return { profile, isLoading, hasFailed, reload };
};
