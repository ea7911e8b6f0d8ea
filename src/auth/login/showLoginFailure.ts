import { t } from '@/core/texts/translate';
import { showDialog } from '@/platform/dialog';

/** The server tells by its words alone what is wrong. */
export const showLoginFailure = ({ message }: Error) => {
  const text = message.toLowerCase();
  if (text.startsWith('email'))
    showDialog(t('GLOBAL.ERROR'), t('SIGN_UP.ALREADY_IN_USE_NO_ICON', { field: t('LOGIN.EMAIL').toLowerCase() }));
  else if (text.includes('not found') || text === 'user not exist') showDialog(t('LOGIN.USER_NOT_EXIST'));
  else showDialog('', message);
};
