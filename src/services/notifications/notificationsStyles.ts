/*
 * Holds the styles of the notification list, from the screen and its button for marking all down
 * to the parts of a card. Entries that depend on the theme are functions taking its colours, the
 * others plain objects. Only the card's function also takes the read state, which picks its border
 * and background.
 */
import { getStyleByProject } from '@/ui/styles/getStyleByProject';
import type { Colors } from '@/ui/theme/colors';
import { variables } from '@/ui/theme/variables';

export const styles = getStyleByProject({
  base: {
    screen: (color: Colors) => ({ flex: 1, backgroundColor: color.notificationBackground }),
    list: { padding: variables.spacingDefault, paddingTop: 0 },
    markAll: { alignSelf: 'flex-end', justifyContent: 'center', minHeight: 44 },
    markAllText: (color: Colors) => ({
      color: color.notificationMarkReadButtonText,
      fontSize: variables.fontSizeNormal,
    }),
    space: { height: variables.spacingDefault },

    // A read card keeps its start border 5 wide and merely turns it transparent, so the content
    // does not shift when the notification is read. Start, unlike left, follows the writing
    // direction.
    card: (color: Colors, isRead: boolean) => ({
      ...variables.defaultShadow,
      flexDirection: 'row',
      marginBottom: variables.spacingDefault,
      borderRadius: 4,
      borderStartWidth: 5,
      borderStartColor: isRead ? 'transparent' : color.cardNotificationBorderLeft,
      backgroundColor: isRead ? color.cardNotificationReadBg : color.cardNotificationBg,
    }),
    avatar: { marginTop: variables.spacingDefault, marginStart: variables.spacingDefault },
    content: { flex: 1, flexDirection: 'row', gap: variables.spacingSmall, padding: variables.spacingDefault },
    words: { flex: 1, gap: variables.spacingExSmall },
    read: { opacity: 0.5 },
    headline: (color: Colors) => ({ color: color.cardNotificationTitleText }),
    text: (color: Colors) => ({
      color: color.cardNotificationSubTitleText,
      lineHeight: 1.35 * variables.fontSizeNormal,
    }),
    name: (color: Colors) => ({ color: color.cardNotificationTitleText, textDecorationLine: 'none' }),
    date: { flexDirection: 'row', alignItems: 'center', gap: 5 },
    dateText: { fontSize: variables.fontSizeSmall },
    // The radius is half of the fixed 30 by 30 box, which makes it a circle; change the three
    // numbers together.
    count: (color: Colors) => ({
      alignItems: 'center',
      justifyContent: 'center',
      width: 30,
      height: 30,
      borderRadius: 15,
      backgroundColor: color.buttonSecondary,
    }),
    countText: (color: Colors) => ({ color: color.cardNotificationCounterText, fontSize: variables.fontSizeSmall }),
  },
});
