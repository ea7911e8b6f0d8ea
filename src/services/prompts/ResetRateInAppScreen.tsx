/*
 * Shows the facts on which the rating prompt depends and offers two actions: copying the device id
 * and starting over. Data and actions come from useResetRateInApp; the component arranges them in
 * two cards and lays a spinner over them until the reset has finished. The explanations are fixed
 * lists, rendered by Lines.
 */
import { StyleSheet } from 'react-native';

import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { CardContainer } from '@/ui/layout/CardContainer';
import { SafeView } from '@/ui/layout/SafeView';
import { SpinnerOverlay } from '@/ui/overlays/SpinnerOverlay';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { resetDate } from './rateApp';
import { useResetRateInApp } from './useResetRateInApp';

const head = '🔑🔑🔑 Develop information (it is changed by device not by account)';
const resetTitle = 'Reset rate the app';
/**
 * The count behind these stops at 3, where setCountBeforeShowRating caps it, so a fourth visit
 * still shows 3.
 */
const sessions = [
  '1. User login successfully',
  '2. Resume app from background (already login)',
  '3. Open app (already login) after app is killed',
];
const effects = [
  '• Clear data rate in app at local storage',
  '• Reset session to 0',
  `• Change promptedDate server to ${resetDate}, allow app show rating in app again`,
];
const notes = [
  '1. This screen is used to test, app doesn\'t display "Reset rate in app (test)" screen on production',
  '2. When you delete app, session always is reset to 0',
  '3. On server test (staging), app will show custom popup',
  '4. If IOS version < 10.3, app will show custom popup',
  '5. On server test (staging), app will allow show rating in app after 3\u00a0minutes (production is 3 months) since the last rating in app was shown',
];

/** For testers: shows what decides about the rating prompt and lets it begin anew. Releases have no way here. */
export default function ResetRateInAppScreen() {
  const color = useColor();
  const { deviceId, record, isLoading, count, copyId, reset } = useResetRateInApp();
  // Each key serves as label and as React key, and the facts appear in the order written here.
  // Until the server has answered, record is empty and both prompted values stay blank. A date
  // such as "2000-01-01 00:00:00" is cut to its first ten characters, "2000-01-01".
  const facts = {
    'Device id: ': deviceId,
    'Prompted date: ': record.promptedDate && `${record.promptedDate.slice(0, 10)} (YYYY-MM-DD)`,
    'Prompted version: ': record.promptedVersion,
    'Count session (local): ': count,
  };
  return (
    <>
      <SafeView scrollAble scrollViewProps={{ contentContainerStyle: styles.page }}>
        <CardContainer style={styles.card}>
          <TextCustom font="fontBold" style={[styles.head, { borderBottomColor: color.grey4 }]}>
            {head}
          </TextCustom>
          {Object.entries(facts).map(([label, value]) => (
            <TextCustom key={label}>
              {label}
              <TextCustom style={{ color: color.grey3 }}>{value}</TextCustom>
            </TextCustom>
          ))}
          <Lines title="► Note: Count session increase 1 when:" of={sessions} />
          <ButtonCustom title="Copy device id" onPress={copyId} buttonStyle={styles.button} />
        </CardContainer>

        <CardContainer style={styles.card}>
          <Lines title={`When you press "${resetTitle}" button, app will:`} of={effects} />
          <Lines title="Notes:" of={notes} warning={0} />
          <ButtonCustom title={resetTitle} onPress={reset} buttonStyle={styles.button} />
        </CardContainer>
      </SafeView>
      {isLoading && <SpinnerOverlay />}
    </>
  );
}

/**
 * The warning is the index of the line to colour, not a flag: 0 marks the first line, and when
 * left out it is undefined, which equals no index. The text of a line is its React key, so one
 * list must not hold the same line twice.
 */
function Lines({ title, of, warning }: { title: string; of: string[]; warning?: number }) {
  const color = useColor();
  return (
    <>
      <TextCustom>{title}</TextCustom>
      {of.map((line, index) => (
        <TextCustom key={line} style={[styles.line, index === warning && { color: color.danger }]}>
          {line}
        </TextCustom>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 10, padding: 10 },
  card: { gap: 5, padding: 10 },
  head: { paddingBottom: variables.spacingSmall, borderBottomWidth: 1 },
  line: { paddingStart: variables.spacingDefault },
  button: { alignSelf: 'center', minWidth: '50%', marginTop: variables.spacingSmall },
});
