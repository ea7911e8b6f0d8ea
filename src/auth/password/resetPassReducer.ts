import { createSliceReducer } from '@/core/store/reducer';

import { closeResetPass, type ResetReply, resetPassSuccess } from './passwordActions';

interface ResetPassState {
  response?: ResetReply;
  /** The feed shall greet the member, who has just made a new password. */
  isResetPass: boolean;
}

const initial: ResetPassState = { isResetPass: false };

export const resetPass = createSliceReducer(initial, (on) => {
  on(resetPassSuccess, (_, { payload }) => ({ response: payload, isResetPass: true }));
  on(closeResetPass, () => ({ isResetPass: false }));
});
