/*
 * Draws one row of the settings menu from its entry: icon, text and, in most cases, an arrow. The
 * entry also decides what a press does, what is tracked and what a screen reader announces.
 */
import { View } from 'react-native';

import { t } from '@/core/texts/translate';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import { TrackedTouchable } from '@/ui/buttons/TrackedTouchable';
import { Icon } from '@/ui/icons/Icon';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import { styles } from './settingStyles';
import type { SettingsMenuEntry } from './settingsMenu';

/**
 * The hint tells where a press leads. Entries that name neither a web page, a popup nor the
 * sign-in count as screens and are announced by their own text; for the sign-in the hint names the
 * log-in instead.
 */
const hintOf = ({ text, opens }: SettingsMenuEntry) => {
  if (opens === 'web') return t('GLOBAL.ACCESS_OPEN_WEB_PAGE', { s: text });
  if (opens === 'popup') return t('GLOBAL.OPEN_POPUP', { s: text });
  return t('GLOBAL.NAVIGATE_TO_SCREEN', { s: opens === 'signIn' ? t('LOGIN.LOG_IN') : text });
};

interface Props {
  entry: SettingsMenuEntry;
  /** No line separates it from what follows. */
  isLast: boolean;
}

/** A row of the settings menu. */
export function AccessibleListItem({ entry, isLast }: Props) {
  const color = useColor();
  // Role, event action and category may be missing from an entry; the row then is a button and
  // tracked as support. Without an `eventLabel` no event parameter is passed at all.
  const { text, icon, eventLabel, opens, role, onPress } = entry;
  return (
    <TrackedTouchable
      role={role ?? 'button'}
      aria-label={text}
      accessibilityHint={hintOf(entry)}
      eventAction={entry.eventAction ?? eventsAction.Settings.support}
      eventCategory={entry.eventCategory ?? actionCategory.Settings.support}
      eventParam={eventLabel ? { eventLabel } : undefined}
      onPress={onPress}
      style={styles.row}
    >
      <Icon name={icon} size={25} color={color.settingIcon} />
      <View style={[styles.content, !isLast && styles.divider, { borderBottomColor: color.settingSeparateColor }]}>
        <TextCustom style={[styles.text, { color: color.settingText }]}>{text}</TextCustom>
        {opens !== 'signIn' && <Icon name="ios-arrow-forward" size={16} color={color.settingChevronColor} />}
      </View>
    </TrackedTouchable>
  );
}
