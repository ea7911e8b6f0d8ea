/*
 * Declares the store actions of an account deletion; the failure is the one that carries a
 * payload, its error.
 */
import { createAction, payload } from '@/core/store/action';

export const deleteAccountRequest = createAction('DELETE_ACCOUNT_REQUEST');
export const deleteAccountSuccess = createAction('DELETE_ACCOUNT_SUCCESS');
export const deleteAccountFailure = createAction('DELETE_ACCOUNT_FAILURE', payload<{ error: Error }>());
