/*
 * Judges an address for a form: an empty one gives the "required" message, a malformed one the
 * "invalid" message, and a well-formed one gives false, which stands for no error.
 */
import { functionByProject } from '@/core/config/editions';
import { t } from '@/core/texts/translate';
import { regex } from '@/core/utils/regex';

const field = t('LOGIN.EMAIL');

/** What is wrong with an e-mail address. */
export const judgeEmail = (email: string) =>
  email ? !regex.email.test(email) && t('VALIDATION.INVALID', { field }) : t('VALIDATION.REQUIRED', { field });

export const validateEmailOn = functionByProject<'change' | 'leave'>({ base: 'change', ZORET: 'leave' });
