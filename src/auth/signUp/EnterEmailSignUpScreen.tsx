/*
 * Collects an address and carries on with the sign-up request from the route. The hook owns the
 * form and its submission; the screen only connects them to the field and the button.
 */
import type { ScreenProps } from '@/navigation/routes';

import { ContinueButton } from '../login/ContinueButton';
import { EmailField } from '../login/EmailField';
import { LayoutLogin } from '../login/LayoutLogin';
import { VelmoraBanner } from '../login/VelmoraBanner';
import { useEnterEmailSignUp } from './useEnterEmailSignUp';

/** Asks for an address where the outside account gave none. */
export default function EnterEmailSignUpScreen({ route }: ScreenProps<'EnterEmailSignUp'>) {
  const { form, isLoading } = useEnterEmailSignUp(route.params.request);
  // The button also stays off for an empty address, whatever isValid says of it.
  return (
    <LayoutLogin hasBackButton isLoading={isLoading}>
      <VelmoraBanner />
      <EmailField {...form.field('email')} returnKeyType="next" onSubmitEditing={form.submit} />
      <ContinueButton disabled={!form.isValid || !form.values.email} onPress={form.submit} />
    </LayoutLogin>
  );
}
