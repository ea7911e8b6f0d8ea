/*
 * Supplies the form that asks for an address when the server names that as the next step, and
 * sends the earlier request again with it.
 */
import { showDialog } from '@/platform/dialog';
import { useForm } from '@/ui/hooks/useForm';

import { judgeEmail, validateEmailOn } from '../login/judgeEmail';
import type { SignUpRequest } from './signUpTypes';
import { useSignUpStep } from './useSignUpStep';

export const useEnterEmailSignUp = (request: SignUpRequest) => {
  const { isLoading, send } = useSignUpStep();
  const form = useForm({
    initial: { email: '' },
    validate: ({ email }) => ({ email: judgeEmail(email) }),
    validateOn: validateEmailOn,
    // The old payload is spread first, so that the new address replaces any that it held.
    onSubmit: ({ email }) =>
      send({ ...request, payload: { ...request.payload, email, fromUI: 'SIGNUP_EMAIL' } }, ({ message }) =>
        showDialog('', message),
      ),
  });
  return { form, isLoading };
};
