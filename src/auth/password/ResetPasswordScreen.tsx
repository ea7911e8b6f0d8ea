/*
 * Shows one of three forms, chosen by the index that the hook holds, with the dots below following
 * the same number. Each form reports upwards through submit, and the hook decides whether the
 * index moves.
 */
import { PageDots } from '@/ui/layout/PageDots';
import { SafeView } from '@/ui/layout/SafeView';
import { SpinnerOverlay } from '@/ui/overlays/SpinnerOverlay';

import { ConfirmCodeStep } from './ConfirmCodeStep';
import { FillEmailStep } from './FillEmailStep';
import { NewPasswordStep } from './NewPasswordStep';
import { styles } from './passwordStyles';
import { useResetPassword } from './useResetPassword';

export default function ResetPasswordScreen() {
  // A form is mounted only while its index is current, so whatever a later step needs must live in
  // the hook.
  const { index, isLoading, sendCode, sendAgain, enterCode, choosePassword } = useResetPassword();
  return (
    <>
      <SafeView scrollAble scrollViewProps={{ contentContainerStyle: styles.page }}>
        {index === 0 && <FillEmailStep submit={sendCode} />}
        {index === 1 && <ConfirmCodeStep submit={enterCode} sendAgain={sendAgain} />}
        {index === 2 && <NewPasswordStep submit={choosePassword} />}
        <PageDots count={3} index={index} />
      </SafeView>
      {isLoading && <SpinnerOverlay />}
    </>
  );
}
