import { t } from '@/core/texts/translate';

export const minimumPasswordLength = 8;

/** What a new password still lacks; nothing is held against an empty one. */
export const passwordRules = (password: string) => ({
  isTooShort: password !== '' && password.length < minimumPasswordLength,
  hasNoNumber: password !== '' && !/\d/.test(password),
});

/** What is wrong with a new password, as one text. */
export const judgePassword = (password: string, field: string) => {
  if (!password) return t('VALIDATION.REQUIRED_WITH_ICON', { field });
  const { isTooShort, hasNoNumber } = passwordRules(password);
  return (isTooShort || hasNoNumber) && t('SIGN_UP.YOU_NEED_AT_LEAST', { n: minimumPasswordLength });
};
