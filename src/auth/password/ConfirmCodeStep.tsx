/*
 * Asks for a six-digit code and hands it to the caller. The guided form shows cells, a button that
 * waits for all six digits and a link to request another code; otherwise there is a plain field
 * and a button that is always enabled.
 */
import { t } from '@/core/texts/translate';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { useForm } from '@/ui/hooks/useForm';
import { InputCustom } from '@/ui/inputs/InputCustom';
import { TextCustom } from '@/ui/text/TextCustom';

import { LinkLine } from '../login/LinkLine';
import { CodeCellInput } from './CodeCellInput';
import { isGuided, styles } from './passwordStyles';

const length = 6;

/**
 * Refuses only an empty code; the length is looked at by the guided form's button.
 */
const validate = ({ code }: { code: string }) => ({
  code: !code && t('VALIDATION.REQUIRED', { field: t('RESET_PASSWORD.CONFIRM_CODE') }),
});

interface Props {
  submit: (code: string) => void;
  sendAgain: () => void;
}

/** Takes the code that was sent to the member's address. */
export function ConfirmCodeStep({ submit, sendAgain }: Props) {
  const form = useForm({
    initial: { code: '' },
    validate,
    validateOn: 'submit',
    onSubmit: ({ code }) => submit(code),
  });
  // The form's onChangeText is taken out so that the one below can filter the text first.
  const { onChangeText, ...field } = form.field('code');
  const input = {
    ...field,
    'aria-label': t('RESET_PASSWORD.ACCESS_ENTER_VERIFY_CODE'),
    // Drops all but digits, so "12-3a" reaches the form as "123".
    onChangeText: (text: string) => onChangeText(text.replace(/\D/g, '')),
    onSubmitEditing: form.submit,
    maxLength: length,
    keyboardType: 'number-pad',
    textContentType: 'oneTimeCode',
  } as const;

  return (
    <>
      <TextCustom role="heading" font="fontMedium" style={styles.title}>
        {t('RESET_PASSWORD.ENTER_CODE')}
      </TextCustom>
      {isGuided ? <CodeCellInput {...input} /> : <InputCustom {...input} />}
      <ButtonCustom
        secondary
        title={t('GLOBAL.SUBMIT')}
        disabled={isGuided && field.value.length < length}
        onPress={form.submit}
      />
      {isGuided && (
        <LinkLine
          isThemed
          text={t('RESET_PASSWORD.RECEIVE_CODE')}
          link={t('RESET_PASSWORD.SEND_AGAIN')}
          hint={t('RESET_PASSWORD.SEND_CODE_AGAIN')}
          onPress={() => {
            // Emptied first, so the new code is not typed behind the digits of the old one.
            form.setValue('code', '');
            sendAgain();
          }}
        />
      )}
    </>
  );
}
