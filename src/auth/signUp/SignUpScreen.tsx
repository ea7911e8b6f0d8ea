/*
 * Lays out the sign-up page, with social accounts above and the form for address and password
 * below. State, validation and sending come from `useSignUp`; the fields only read from its form
 * and report to it. The social buttons go past the form and hand their account straight to
 * `signUpSocial`, so an empty form does not hold them back.
 */
import { functionByProject, isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { t } from '@/core/texts/translate';
import { navigate } from '@/navigation/NavigationService';
import { CheckBoxCustom } from '@/ui/inputs/CheckBoxCustom';
import { InputPassword } from '@/ui/inputs/InputPassword';
import { signInFont } from '@/ui/theme/fonts';

import { ContinueButton } from '../login/ContinueButton';
import { EmailField } from '../login/EmailField';
import { LayoutLogin } from '../login/LayoutLogin';
import { LinkLine } from '../login/LinkLine';
import { MorvaneDisclaimer } from '../login/MorvaneDisclaimer';
import { SocialLoginButtons } from '../login/SocialLoginButtons';
import { VelmoraBanner } from '../login/VelmoraBanner';
import { minimumPasswordLength } from '../password/passwordRules';
import { PolicySentence } from './PolicySentence';
import { useSignUp } from './useSignUp';

/**
 * Chosen once while the module loads. Where the checkbox is hidden, `remember` keeps the form's
 * initial false, because nothing else on the page sets it.
 */
const isShowRememberMe = functionByProject({ base: true, ILVO: false, Ostrel: false, ZORET: false });

export default function SignUpScreen() {
  // `form.submit` has two callers: the button, which `disabled` holds back, and the submit key of
  // the password field, which it does not. A rule that must hold for both therefore belongs behind
  // `form.submit`, as does the one in `useSignUpStep` that drops a send while another is loading.
  const { form, isLoading, signUpSocial } = useSignUp();
  return (
    <LayoutLogin hasBackButton isLoading={isLoading}>
      <VelmoraBanner />
      <SocialLoginButtons isSignUp onAccount={signUpSocial} />
      <EmailField {...form.field('email')} />
      <InputPassword
        {...form.field('password')}
        label={t('SIGN_UP.PASSWORD')}
        placeholder={t('SIGN_UP.PLACEHOLDER_PASSWORD', { n: minimumPasswordLength })}
        textContentType="newPassword"
        onSubmitEditing={form.submit}
        fontFamilyCustom={signInFont}
        isForceDefaultTheme
      />
      {isShowRememberMe && (
        <CheckBoxCustom
          title={t('DASHBOARD_LOGIN.REMEMBER_ME')}
          checked={form.values.remember}
          onPress={(remember) => form.setValue('remember', remember)}
          fontFamilyCustom={signInFont}
          isForceThemeDefault
        />
      )}
      <ContinueButton disabled={!form.isValid} onPress={form.submit} />
      {isGetProjectConfig(flags.projectShowLinkLoginInSignUpPage) && (
        <LinkLine
          text={t('DASHBOARD_LOGIN.ALREADY_A_MEMBER')}
          link={t('LOGIN.LOG_IN')}
          hint={t('SIGN_UP.NAVIGATE_TO_LOGIN')}
          onPress={() => navigate('Login')}
        />
      )}
      <PolicySentence />
      <MorvaneDisclaimer />
    </LayoutLogin>
  );
}
