/*
 * Shows one poll over the feed and picks the page that fits the state from `useMeasuringImpact`.
 * The usual path is waiting, greeting, questions, result; no step is counted, as `poll`,
 * `isStarted` and `result` decide between them. Each page receives `onClose`, so the member can
 * leave from any of them.
 */
import { ActivityIndicator, ScrollView, View } from 'react-native';

import { t } from '@/core/texts/translate';
import { Animate } from '@/ui/animations/Animate';
import { ErrorReloadView } from '@/ui/layout/ErrorReloadView';
import { ModalWrapper } from '@/ui/modals/ModalWrapper';
import { useColor } from '@/ui/theme/useColor';

import { Greeting } from './Greeting';
import { ImpactButton } from './ImpactButton';
import { styles } from './measuringImpactStyles';
import { QuestionPager } from './QuestionPager';
import { Result } from './Result';
import { useMeasuringImpact } from './useMeasuringImpact';

interface Props {
  pollId: number;
  onClose: () => void;
}

/** The poll over the feed; only its own buttons close it. */
export default function MeasuringImpactModal({ pollId, onClose }: Props) {
  const color = useColor();
  const impact = useMeasuringImpact(pollId);
  const { poll, result } = impact;

  // The order of the checks matters: `result` comes before `isStarted`, so it replaces the
  // questions even while `isStarted` is still true.
  const page = () => {
    // Covers a running load as well as a failed one, since the other pages can't be drawn without
    // a poll.
    if (!poll) return <Waiting error={impact.error} onRefresh={impact.load} onClose={onClose} />;
    if (result) return <Result poll={poll} result={result} onClose={onClose} />;
    if (impact.isStarted) return <QuestionPager {...impact} poll={poll} pollId={pollId} onClose={onClose} />;
    return <Greeting poll={poll} pollId={pollId} onStart={() => impact.setStarted(true)} onClose={onClose} />;
  };
  return (
    <ModalWrapper visible position="center" opacity={60}>
      <Animate enter="slideIn" duration={400} style={styles.place}>
        <View style={styles.card(color)}>
          <ScrollView>{page()}</ScrollView>
        </View>
      </Animate>
    </ModalWrapper>
  );
}

interface WaitingProps {
  error?: Error;
  onRefresh: () => void;
  onClose: () => void;
}

/**
 * The close button stands below both the spinner and the error, so a slow or failing load doesn't
 * hold the member here.
 */
function Waiting({ error, onRefresh, onClose }: WaitingProps) {
  const color = useColor();
  return (
    <View style={styles.waiting}>
      {error ? (
        <ErrorReloadView title={error.message} onRefresh={onRefresh} />
      ) : (
        <ActivityIndicator size="large" color={color.textColor} accessibilityLabel={t('GLOBAL.LOADING')} />
      )}
      <ImpactButton title={t('GLOBAL.CLOSE')} onPress={onClose} />
    </View>
  );
}
