/*
 * Gives question cards their common button, with a font settled by the edition when the module
 * loads. A caller's buttonStyle is added to the common one, while its other props come last and
 * win.
 */
import { isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { ButtonCustom, type ButtonProps } from '@/ui/buttons/ButtonCustom';

import { styles } from './questionCardStyles';

const font = isGetProjectConfig(flags.projectCardQuestionText) ? 'fontRegular' : 'fontMedium';

export const QuestionCardButton = ({ buttonStyle, ...rest }: ButtonProps) => (
  <ButtonCustom secondary font={font} buttonStyle={[styles.button, buttonStyle]} {...rest} />
);
