import type { Action } from 'redux';

import type { OnFail } from './loginTypes';

/** A failure that ends in the slice, and is told to the screen that has asked. */
export const refused =
  <Failed extends Action>(failed: (reason: { error: Error }) => Failed) =>
  (reason: { error: Error }, { payload }: { payload: OnFail }) => {
    payload.onFail?.(reason.error);
    return failed(reason);
  };
