/*
 * Wraps a dispatched request so that a screen gets a loading flag along with the outcome. `send`
 * raises the flag and dispatches the request with two callbacks of its own; each of them lowers
 * the flag and then hands over to the screen's handler.
 */
import { useState } from 'react';
import type { Action } from 'redux';

import { useAppDispatch } from '@/core/store/hooks';
import type { Callbacks } from '@/core/store/request';
import { showFailure } from '@/ui/hooks/useFailureAlert';

import { useNav } from './useNav';

/** Sends a screen's requests: tells whether one runs, and shows its failure while the screen is open. */
export const useRequest = () => {
  const dispatch = useAppDispatch();
  const { isFocused } = useNav();
  const [isLoading, setLoading] = useState(false);

  const send = <Payload, Reply>(
    request: (payload: Payload & Callbacks<Reply>) => Action,
    payload: Payload,
    onSuccess: (reply: Reply) => void,
    onFail = (error: Error) => {
      if (isFocused()) showFailure(error);
    },
  ) => {
    setLoading(true);
    dispatch(
      request({
        ...payload,
        onSuccess: (reply) => {
          // Comes before the handler, so that the flag falls even if the handler throws.
          setLoading(false);
          onSuccess(reply);
        },
        onFail: (error) => {
          setLoading(false);
          onFail(error);
        },
      }),
    );
  };
  return { isLoading, send };
};
