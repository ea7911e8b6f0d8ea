/*
 * Connects the form of the sign-up page with the sending of the first step. Address and password
 * are validated here and then sent, while a social account is sent as it comes; both go through
 * the same `send` and so share one loading state.
 */
import { Failure } from '@/core/http/apiResult';
import { t } from '@/core/texts/translate';
import { regex } from '@/core/utils/regex';
import { useForm } from '@/ui/hooks/useForm';

import { judgePassword } from '../password/passwordRules';
import type { SocialLoginRequest } from '../session/loginTypes';
import { showSignUpFailure } from './showSignUpFailure';
import { useSignUpStep } from './useSignUpStep';

const field = t('SIGN_UP.EMAIL');

/**
 * Each entry is a text to show, or false for an address that passes. The empty case is asked
 * first, so that an empty field is called required and not invalid.
 */
const validate = ({ email, password }: { email: string; password: string }) => ({
  email: email
    ? !regex.email.test(email) && t('VALIDATION.INVALID_TRY_AGAIN', { field })
    : t('VALIDATION.REQUIRED_WITH_ICON', { field }),
  password: judgePassword(password, t('SIGN_UP.PASSWORD')),
});

/** What the sign-up page shows and does: the server checks address and password before it asks for more. */
export const useSignUp = () => {
  const { isLoading, send } = useSignUpStep();

  // Uses `form`, which is declared further down. That works because it runs only after a send has
  // failed, when `form` has long been set.
  const showFailure = (error: Error) => {
    // Without a connection the bar at the top tells it.
    if (error.message === t('ERROR.NO_CONNECTION')) return;
    // This code puts the complaint at the address field itself; other failures open a dialog.
    if (error instanceof Failure && error.code === 'E004')
      form.refuse({ email: t('SIGN_UP.ALREADY_IN_USE', { field: field.toLowerCase() }) });
    else showSignUpFailure(error);
  };
  const form = useForm({
    initial: { email: '', password: '', remember: false },
    validate,
    onSubmit: ({ email, password: userPassword, remember }) =>
      send({ type: 'velmora', payload: { email, userPassword, fromUI: 'SIGNUP_EMAIL' }, remember }, showFailure),
  });
  return {
    form,
    isLoading,
    // Takes `showSignUpFailure` directly, since a social account has no field in the form to which
    // a complaint could belong.
    signUpSocial: ({ type, payload }: SocialLoginRequest) =>
      send({ type, payload: { ...payload, fromUI: 'SIGNUP_EMAIL' } }, showSignUpFailure),
  };
};
