/*
 * Leads the reset through its three requests and then signs the member in. Every step moves on
 * only in its success callback, so a failure leaves the member where they were.
 */
import { useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useRequest } from '@/navigation/useRequest';
import { showFailure } from '@/ui/hooks/useFailureAlert';

import { loginData } from '../login/loginData';
import { loginAction } from '../session/loginActions';
import { confirmCode, resetPass, verifyInformation } from './passwordActions';

/** The way from a forgotten password to a new one: the address, the code that was sent there, the new password. */
export const useResetPassword = () => {
  const dispatch = useAppDispatch();
  const { isLoading, send } = useRequest();
  // The closing sign-in is dispatched outside send, so its progress is read from the login slice.
  const isLoggingIn = useAppSelector((state) => state.login.isLoading);
  // One state for all three values: the index cannot move without the address and account number
  // that the next request needs.
  const [{ index, email, userId }, setStep] = useState({ index: 0, email: '', userId: 0 });

  const sendCode = (address: string) =>
    send(verifyInformation, { email: address }, (reply) => setStep({ index: 1, email: address, userId: reply.userId }));

  return {
    index,
    isLoading: isLoading || isLoggingIn,
    sendCode,
    // Success sets index 1 again and takes over the account number from the latest reply.
    sendAgain: () => sendCode(email),
    enterCode: (code: string) =>
      send(confirmCode, { confirmationCode: Number(code), userId, email }, (reply) =>
        setStep({ index: 2, email, userId: reply.userId }),
      ),
    choosePassword: (password: string, remember: boolean) =>
      send(resetPass, { userId, newPassword: password }, () => {
        // Not awaited; the sign-in goes ahead without waiting for the device to store the details.
        void loginData.keep({ email, password, remember });
        dispatch(loginAction({ userid: email, password, onFail: showFailure }));
      }),
  };
};
