import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useNav } from '@/navigation/useNav';

import { signUpSocialAction } from './signUpActions';
import type { SignUpRequest } from './signUpTypes';

/** Sends a step of the sign-up, one at a time, and tells of its failure while the page is open. */
export const useSignUpStep = () => {
  const dispatch = useAppDispatch();
  const { isFocused } = useNav();
  const isLoading = useAppSelector((state) => state.signUp.isLoading);

  const send = (request: SignUpRequest, showFailure: (error: Error) => void) => {
    // Enter can be pressed twice, and a second request would find the new account taken.
    if (isLoading) return;
    dispatch(signUpSocialAction({ ...request, onFail: (error) => isFocused() && showFailure(error) }));
  };
  return { isLoading, send };
};
