import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/navigation/routes';
import { ErrorReloadView } from '@/ui/layout/ErrorReloadView';
import { PageDots } from '@/ui/layout/PageDots';
import { variables } from '@/ui/theme/variables';

import { LayoutLogin } from '../login/LayoutLogin';
import { VelmoraBanner } from '../login/VelmoraBanner';
import { DisplayNameStep } from './DisplayNameStep';
import { SignUpQuestionStep } from './SignUpQuestionStep';
import { useFennicSignUp } from './useFennicSignUp';

/** The steps of the Fennic edition between the first page of the sign-up and the new account. */
export default function SignUpFennicTestScreen({ route }: ScreenProps<'SignUpFennicTest'>) {
  const { isLoading, hasFailed, reload, step, stepCount, question, answered, ...rest } = useFennicSignUp(
    route.params.request,
  );
  return (
    <LayoutLogin hasBackButton isLoading={isLoading}>
      <VelmoraBanner />
      {question && <SignUpQuestionStep question={question} isLast={step + 1 === stepCount} {...rest} />}
      {/* Always there, so that a typed name outlives a look at the questions. */}
      <View style={step === 2 ? styles.shown : styles.hidden}>
        <DisplayNameStep request={answered} />
      </View>
      {hasFailed && <ErrorReloadView onRefresh={reload} />}
      <PageDots count={stepCount} index={step} />
    </LayoutLogin>
  );
}

const styles = StyleSheet.create({ shown: { gap: variables.spacingDefault }, hidden: { display: 'none' } });
