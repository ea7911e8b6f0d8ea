import { Failure } from '@/core/http/apiResult';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { regex } from '@/core/utils/regex';
import { useNav } from '@/navigation/useNav';
import { useForm } from '@/ui/hooks/useForm';

import { judgePassword } from '../password/passwordRules';
import { showSignUpFailure } from './showSignUpFailure';
import { signUpSocialAction } from './signUpActions';

const email = t('SIGN_UP.EMAIL');

const validate = (values: { email: string; password: string }) => ({
  email: values.email
    ? !regex.email.test(values.email) && t('VALIDATION.INVALID_TRY_AGAIN', { field: email })
    : t('VALIDATION.REQUIRED_WITH_ICON', { field: email }),
  password: judgePassword(values.password, t('SIGN_UP.PASSWORD')),
});

/** What the sign-up page shows and does: the server checks address and password before it asks for more. */
export const useSignUp = () => {
  const dispatch = useAppDispatch();
  const { isFocused } = useNav<'SignUp'>();

  const onFail = (error: Error) => {
    // Without a connection the bar at the top tells it.
    if (!isFocused() || error.message === t('ERROR.NO_CONNECTION')) return;
    if (error instanceof Failure && error.code === 'E004')
      form.refuse({ email: t('SIGN_UP.ALREADY_IN_USE', { field: email.toLowerCase() }) });
    else showSignUpFailure(error);
  };
  const form = useForm({
    initial: { email: '', password: '', remember: false },
    validate,
    onSubmit: ({ email, password: userPassword, remember }) =>
      dispatch(
        signUpSocialAction({
          type: 'velmora',
          payload: { email, userPassword, fromUI: 'SIGNUP_EMAIL' },
          remember,
          onFail,
        }),
      ),
  });
  return { form, isLoading: useAppSelector((state) => state.signUp.isLoading) };
};
