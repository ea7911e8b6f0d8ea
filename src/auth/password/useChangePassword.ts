/*
 * Runs the form of a signed-in member who replaces the password. A valid form is sent to the
 * server, and only its success updates the login state and sets isChanged for the screen.
 */
import { useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { useRequest } from '@/navigation/useRequest';
import { useForm } from '@/ui/hooks/useForm';

import { loginChangePassword } from '../session/loginActions';
import { changePassword, type PasswordChange } from './passwordActions';
import { judgePassword } from './passwordRules';

/**
 * Only the new password has to meet the length and digit rules; the current one merely has to be
 * filled in.
 */
const validate = ({ currentPassword, password }: PasswordChange) => ({
  currentPassword: !currentPassword && t('VALIDATION.REQUIRED', { field: t('CHANGE_PASSWORD.CURRENT_PASS') }),
  password: judgePassword(password, t('CHANGE_PASSWORD.PASSWORD')),
});

export const useChangePassword = () => {
  const dispatch = useAppDispatch();
  const { isLoading, send } = useRequest();
  const [isChanged, setChanged] = useState(false);
  const userid = useAppSelector((state) => state.login.key?.user.userName ?? '');

  const form = useForm({
    initial: { currentPassword: '', password: '' },
    validate,
    validateOn: 'leave',
    onSubmit: (change) =>
      send(changePassword, change, () => {
        // Inside the success callback, so a refused change leaves the login state with the
        // password that still works.
        dispatch(loginChangePassword({ userid, password: change.password }));
        setChanged(true);
      }),
  });
  return { form, isLoading, isChanged };
};
