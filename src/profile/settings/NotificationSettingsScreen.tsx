/*
 * Shows a switch for each notification topic and a button that saves them. The hook holds the
 * topics and does the loading and saving; the screen just draws its state and passes presses back.
 */
import { View } from 'react-native';

import { t, translate } from '@/core/texts/translate';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import { SwitchRow } from '@/ui/inputs/SwitchRow';
import { ErrorReloadView } from '@/ui/layout/ErrorReloadView';
import { SafeView } from '@/ui/layout/SafeView';
import { SpinnerOverlay } from '@/ui/overlays/SpinnerOverlay';

import { SettingsButton } from './SettingsButton';
import { styles } from './settingsPageStyles';
import { useNotificationSettings } from './useNotificationSettings';

export default function NotificationSettingsScreen() {
  // `toggle` takes the value wanted, not a flip: a topic that is on is sent `false`.
  const { topics, isLoading, hasFailed, load, toggle, save } = useNotificationSettings();
  // Without topics there is no save button, so an empty list can't be sent from here. The spinner
  // stands outside the scrolling page and so doesn't move with it.
  return (
    <>
      <SafeView scrollAble scrollViewProps={{ contentContainerStyle: styles.page }}>
        {hasFailed && <ErrorReloadView onRefresh={load} />}
        {topics.map(({ topicCode, isOn }) => (
          <SwitchRow
            key={topicCode}
            title={translate(`NOTIFICATION_SETTING.${topicCode}`)}
            font="fontBold"
            checked={isOn}
            onPress={() => toggle(topicCode, !isOn)}
          />
        ))}
        {topics.length > 0 && (
          <>
            <View style={styles.footer} />
            <SettingsButton
              title={t('NOTIFICATION_SETTING.SAVE')}
              eventAction={eventsAction.Notification.change_setting}
              eventCategory={actionCategory.Notification.change_setting}
              onPress={save}
            />
          </>
        )}
      </SafeView>
      {isLoading && <SpinnerOverlay />}
    </>
  );
}
