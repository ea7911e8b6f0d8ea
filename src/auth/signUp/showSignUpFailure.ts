import { t } from '@/core/texts/translate';
import { showDialog } from '@/platform/dialog';

/** The server tells by its words alone what is wrong. */
export const showSignUpFailure = ({ message }: Error) => {
  const text = message.toLowerCase();
  const isKnown =
    text.includes('exists') && t('SIGN_UP.ALREADY_IN_USE_NO_ICON', { field: t('SIGN_UP.EMAIL').toLowerCase() });
  showDialog(t('GLOBAL.ERROR'), isKnown || (text.includes('empty email') ? t('SIGN_UP.EMPTY_EMAIL') : message));
};
