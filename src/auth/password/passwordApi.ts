/*
 * Sends the password requests and turns their answers into results for the saga. The three calls
 * of the reset share one reader, since each is answered with the account's number.
 */
import { ApiClient } from '@/core/http/apiClient';
import { handleFunction } from '@/core/http/apiResult';
import { checkAndRenderMessageError } from '@/core/http/errorTexts';

import type { PasswordChange, ResetReply } from './passwordActions';

/**
 * Takes the pending call, not its outcome, so that handleFunction deals with success and failure
 * in one place.
 */
const readReply = (pending: ReturnType<typeof ApiClient.post>) =>
  handleFunction<ResetReply>(pending, checkAndRenderMessageError);

export const passwordApi = {
  apiVerifyInformation: (request: { email: string }) =>
    readReply(ApiClient.post('/v2/auth/verify-information', { ...request, isMobile: true })),
  apiConfirmCode: (request: { confirmationCode: number; email: string } & ResetReply) =>
    readReply(ApiClient.post('/v2/auth/validate-confirmation-code', { ...request, isMobile: true })),
  apiResetPass: (request: { newPassword: string } & ResetReply) =>
    readReply(ApiClient.put('/v2/auth/reset-password', { ...request, isMobile: true })),
  // Goes without the mobile flag and without the error renderer that the reset calls pass along.
  apiChangePassword: (change: PasswordChange) => handleFunction(ApiClient.put('/v2/users/change-password', change)),
};
