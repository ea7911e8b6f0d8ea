import { actionTypes } from '@/core/actions/actionTypes';
import { createAction, payload } from '@/core/store/action';
import type { Callbacks } from '@/core/store/request';

/** The account that a step of the reset was about; the next step names it. */
export interface ResetReply {
  userId: number;
}

/** Lets the server send a code to the member's address. */
export const verifyInformation = createAction(
  'VERIFY_INFORMATION',
  payload<{ email: string } & Callbacks<ResetReply>>(),
);
export const confirmCode = createAction(
  'CONFIRM_CODE',
  payload<{ confirmationCode: number; email: string } & ResetReply & Callbacks<ResetReply>>(),
);
export const resetPass = createAction(
  'RESET_PASS',
  payload<{ newPassword: string } & ResetReply & Callbacks<ResetReply>>(),
);
export const resetPassSuccess = createAction('RESET_PASS_SUCCESS', payload<ResetReply>());
/** The feed has greeted the member after the reset. */
export const closeResetPass = createAction('RESET_PASS_CLOSE');

export interface PasswordChange {
  currentPassword: string;
  /** The new one. */
  password: string;
}
export const changePassword = createAction(actionTypes.CHANGE_PASSWORD, payload<PasswordChange & Callbacks>());
