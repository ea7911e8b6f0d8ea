/*
 * Draws the closing form of the reset and hands the chosen password up through submit. The form
 * checks the password only on submission, and both the button and the keyboard's submit key go
 * through form.submit, so neither can skip the check. Guided editions add a heading, a text and a
 * checkbox around the same form.
 */
import { t } from '@/core/texts/translate';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import { TrackedButton } from '@/ui/buttons/ButtonCustom';
import { useForm } from '@/ui/hooks/useForm';
import { CheckBoxCustom } from '@/ui/inputs/CheckBoxCustom';
import { TextCustom } from '@/ui/text/TextCustom';

import { ConfirmPassword } from './ConfirmPassword';
import { judgePassword } from './passwordRules';
import { isGuided, styles } from './passwordStyles';

/**
 * Translated once, when the module loads; the field's label and the message for an empty password
 * share it.
 */
const label = t('RESET_PASSWORD.PASSWORD');

interface Props {
  submit: (password: string, remember: boolean) => void;
}

export function NewPasswordStep({ submit }: Props) {
  // remember stays false where isGuided is false, because no checkbox is drawn there to change it.
  const form = useForm({
    initial: { password: '', remember: false },
    // The rule gives a text or false: "abc1" has 4 of the 8 characters and gets the text,
    // "velmora2" has 8 and a digit and gets false.
    validate: ({ password }) => ({ password: judgePassword(password, label) }),
    validateOn: 'submit',
    onSubmit: ({ password, remember }) => submit(password, remember),
  });
  return (
    <>
      {isGuided && (
        <>
          <TextCustom role="heading" font="fontMedium" style={styles.title}>
            {t('RESET_PASSWORD.YOU_ALMOST_THERE')}
          </TextCustom>
          <TextCustom style={styles.text}>{t('RESET_PASSWORD.CREATE_NEW_PASSWORD')}</TextCustom>
        </>
      )}
      <ConfirmPassword {...form.field('password')} label={label} onSubmitEditing={form.submit}>
        {isGuided && (
          <CheckBoxCustom
            title={t('DASHBOARD_LOGIN.REMEMBER_ME')}
            checked={form.values.remember}
            onPress={(remember) => form.setValue('remember', remember)}
          />
        )}
      </ConfirmPassword>
      <TrackedButton
        secondary
        title={t(isGuided ? 'GLOBAL.RESET' : 'GLOBAL.SUBMIT')}
        eventAction={eventsAction.Login.forgot_password}
        eventCategory={actionCategory.Login.forgot_password}
        onPress={form.submit}
      />
    </>
  );
}
