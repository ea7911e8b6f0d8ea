/*
 * Lists the accessibility options as switches, with one button to reset them all and one to save.
 * The page holds no state: the hook keeps the settings being tried out, `isOn` derives each switch
 * from them, and a press hands the option back to the hook, which renders the page anew.
 */
import { View } from 'react-native';

import { t } from '@/core/texts/translate';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import { SwitchRow } from '@/ui/inputs/SwitchRow';
import { SafeView } from '@/ui/layout/SafeView';

import { SettingsButton } from '../settings/SettingsButton';
import { styles } from '../settings/settingsPageStyles';
import { accessibilityOptions, isOn } from './accessibilityOptions';
import { useAccessibilitySetting } from './useAccessibilitySetting';

export default function AccessibilitySettingScreen() {
  const { setting, change, resetAll, save } = useAccessibilitySetting();
  // The rows come from the option table, so a new entry there gets its switch here without a
  // change.
  return (
    <SafeView scrollAble scrollViewProps={{ contentContainerStyle: styles.page }}>
      {accessibilityOptions.map((option) => (
        <SwitchRow
          key={option.key}
          title={t(option.title)}
          checked={isOn(setting, option)}
          onPress={() => change(option)}
        />
      ))}
      <View style={styles.footer} />
      <SettingsButton
        title={t('ACCESSIBILITY.RESET_ALL')}
        eventAction={eventsAction.Accessibility.reset_all_click}
        eventCategory={actionCategory.Accessibility.reset_all_click}
        onPress={resetAll}
      />
      <SettingsButton title={t('NOTIFICATION_SETTING.SAVE')} onPress={save} />
    </SafeView>
  );
}
