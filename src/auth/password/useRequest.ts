/*
 * Wraps a request action with callbacks that keep a loading flag and report failures. The caller
 * gives the action, its payload and what to do on success.
 */
import { useState } from 'react';
import type { Action } from 'redux';

import { useAppDispatch } from '@/core/store/hooks';
import { useNav } from '@/navigation/useNav';
import { showFailure } from '@/ui/hooks/useFailureAlert';

import type { Callbacks } from './passwordActions';

/** Sends a screen's requests: tells whether one runs, and shows its failure while the screen is open. */
export const useRequest = () => {
  const dispatch = useAppDispatch();
  const { isFocused } = useNav();
  const [isLoading, setLoading] = useState(false);

  const send = <Payload, Reply>(
    request: (payload: Payload & Callbacks<Reply>) => Action,
    payload: Payload,
    onSuccess: (reply: Reply) => void,
  ) => {
    setLoading(true);
    // The callbacks come after the spread, so they win over any of the same name in the payload.
    dispatch(
      request({
        ...payload,
        onSuccess: (reply) => {
          // Cleared before the caller's callback, so that a further request started there can set
          // the flag again.
          setLoading(false);
          onSuccess(reply);
        },
        onFail: (error) => {
          setLoading(false);
          // Asked when the failure arrives, not when the request was sent.
          if (isFocused()) showFailure(error);
        },
      }),
    );
  };
  return { isLoading, send };
};
