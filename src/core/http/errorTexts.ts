import { t, translate } from '@/core/texts/translate';

import { Failure, type ObjectError } from './apiResult';

/** With these codes our text goes by the field that is at fault, with "E999" by what the server describes. */
const fieldCodes = ['E001', 'E002', 'E003', 'E004', 'E005', 'E006', 'E007', 'E008', 'E009', 'E012', 'E230'];

/** Our own words for what the server refuses; its words where we have none. */
export const checkAndRenderMessageError = ({ errorCode = '', errorDescription, fieldName, value }: ObjectError) => {
  const isByField = fieldCodes.includes(errorCode);
  if (!isByField && errorCode !== 'E999') return new Failure(t('ERROR.SOMETHINGS_WENT_WRONG'), errorCode);
  const text = translate(`ERROR_MESSAGE.${isByField ? fieldName : errorDescription}`, value ? { s: value } : {});
  return new Failure(text === t('GLOBAL.MISSING_TRANSLATE') ? errorDescription : text, errorCode);
};
