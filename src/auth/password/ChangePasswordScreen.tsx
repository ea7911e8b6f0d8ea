/*
 * Takes the current password and a new one, and shows a confirmation once the change is made. The
 * form and the request live in useChangePassword; this page only binds the fields to them and
 * chooses between form and confirmation.
 */
import { View } from 'react-native';

import { t } from '@/core/texts/translate';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { Icon } from '@/ui/icons/Icon';
import { InputPassword } from '@/ui/inputs/InputPassword';
import { SafeView } from '@/ui/layout/SafeView';
import { SpinnerOverlay } from '@/ui/overlays/SpinnerOverlay';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import { ConfirmPassword } from './ConfirmPassword';
import { styles } from './passwordStyles';
import { useChangePassword } from './useChangePassword';

export default function ChangePasswordScreen() {
  const { form, isLoading, isChanged } = useChangePassword();
  // Leaving early takes the whole form away, so the typed passwords are no longer on the page and
  // cannot be submitted twice.
  if (isChanged) return <ChangedPassword />;
  // The keyboard's submit key and the button run the same form.submit. The spinner stands outside
  // the scrolling view, so it does not scroll away with the fields.
  return (
    <>
      <SafeView scrollAble scrollViewProps={{ contentContainerStyle: styles.page }}>
        <InputPassword {...form.field('currentPassword')} label={t('CHANGE_PASSWORD.CURRENT_PASS')} />
        <ConfirmPassword
          {...form.field('password')}
          label={t('CHANGE_PASSWORD.PASSWORD')}
          onSubmitEditing={form.submit}
        />
        <ButtonCustom title={t('GLOBAL.SUBMIT')} onPress={form.submit} />
      </SafeView>
      {isLoading && <SpinnerOverlay />}
    </>
  );
}

/**
 * The status role lets a screen reader announce the text without moving the focus.
 */
function ChangedPassword() {
  const color = useColor();
  return (
    <SafeView style={styles.changed}>
      <Icon name="md-checkmark-circle" size={165} color={color.primary} />
      <View role="status">
        <TextCustom role="heading" style={styles.changedText}>
          {t('CHANGE_PASSWORD.CONGRATULATION')}
        </TextCustom>
        <TextCustom style={styles.changedText}>{t('CHANGE_PASSWORD.PASS_UPDATED')}</TextCustom>
      </View>
    </SafeView>
  );
}
