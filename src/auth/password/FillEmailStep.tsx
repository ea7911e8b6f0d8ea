/*
 * Takes an e-mail address and hands it to the caller once the form accepts it. Validation waits
 * for the submit, so no error appears during the first typing. The guided form adds a heading, an
 * explanation and a way to sign-up, and trades the visible label for a placeholder.
 */
import { t } from '@/core/texts/translate';
import { navigate } from '@/navigation/NavigationService';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { useForm } from '@/ui/hooks/useForm';
import { TextCustom } from '@/ui/text/TextCustom';

import { EmailField } from '../login/EmailField';
import { judgeEmail } from '../login/judgeEmail';
import { LinkLine } from '../login/LinkLine';
import { isGuided, styles } from './passwordStyles';

const field = t('RESET_PASSWORD.EMAIL');

/** Asks for the address to which the server shall send a code. */
export function FillEmailStep({ submit }: { submit: (email: string) => void }) {
  const form = useForm({
    initial: { email: '' },
    validate: ({ email }) => ({ email: judgeEmail(email) }),
    validateOn: 'submit',
    onSubmit: ({ email }) => submit(email),
  });
  // EmailField brings the signed-out look, so its font and forced theme are switched off here. The
  // aria-label names the field even where the visible label is empty. The guided button waits for
  // some text; the other one can be pressed at once, and an empty address then gets the "required"
  // message.
  return (
    <>
      {isGuided && (
        <>
          <TextCustom role="heading" font="fontLight" style={styles.title}>
            {t('RESET_PASSWORD.RESET_PASSWORD_TITLE')}
          </TextCustom>
          <TextCustom style={styles.text}>{t('RESET_PASSWORD.RESET_PASSWORD_DESCRIPTION')}</TextCustom>
        </>
      )}
      <EmailField
        {...form.field('email')}
        aria-label={field}
        label={isGuided ? '' : field}
        placeholder={isGuided ? t('RESET_PASSWORD.TYPE_EMAIL') : ''}
        fontFamilyCustom={undefined}
        isForceDefaultTheme={false}
        onSubmitEditing={form.submit}
      />
      <ButtonCustom
        secondary
        title={t(isGuided ? 'GLOBAL.SUBMIT' : 'RESET_PASSWORD.RESET')}
        disabled={isGuided && !form.values.email}
        onPress={form.submit}
      />
      {isGuided && (
        <LinkLine
          isThemed
          text={t('DASHBOARD_LOGIN.NOT_MEMBER')}
          link={t('DASHBOARD_LOGIN.SIGNUP')}
          hint={t('LOGIN.NAVIGATE_TO_SIGN_UP')}
          onPress={() => navigate('SignUp')}
        />
      )}
    </>
  );
}
