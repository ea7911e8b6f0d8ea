import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useNav } from '@/navigation/useNav';
import { showDialog } from '@/platform/dialog';
import { useForm } from '@/ui/hooks/useForm';

import { judgeEmail, validateEmailOn } from '../login/judgeEmail';
import { signUpSocialAction } from './signUpActions';
import type { SignUpRequest } from './signUpTypes';

export const useEnterEmailSignUp = (request: SignUpRequest) => {
  const dispatch = useAppDispatch();
  const { isFocused } = useNav<'EnterEmailSignUp'>();
  const onFail = ({ message }: Error) => isFocused() && showDialog('', message);

  const form = useForm({
    initial: { email: '' },
    validate: ({ email }) => ({ email: judgeEmail(email) }),
    validateOn: validateEmailOn,
    onSubmit: ({ email }) =>
      dispatch(
        signUpSocialAction({ ...request, payload: { ...request.payload, email, fromUI: 'SIGNUP_EMAIL' }, onFail }),
      ),
  });
  return { form, isLoading: useAppSelector((state) => state.signUp.isLoading) };
};
