/*
 * Draws one notification as a card with its sender or picture, its words, its time and, while
 * unread, a count. The row gets a key, reads the record from the store and lets
 * describeNotification choose the words. A press first marks an unread entry as read and then
 * dispatches navigateNotification, which clickNotification turns into a screen.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getDateTimeChatString } from '@/core/utils/chatDates';
import { format } from '@/core/utils/dates';
import { UserAvatar } from '@/profile/member/UserAvatar';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import { TrackedButton } from '@/ui/buttons/ButtonCustom';
import { Icon } from '@/ui/icons/Icon';
import { Highlighter } from '@/ui/text/Highlighter';
import { TextCustom } from '@/ui/text/TextCustom';
import { useHighlightLinks } from '@/ui/theme/accessibilitySetting';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { describeNotification } from './describeNotification';
import { navigateNotification, notificationsRead } from './notificationsActions';
import { styles } from './notificationsStyles';
import type { NotificationEntry } from './notificationsTypes';

/** One row of the list. It reads its own record, so that it is drawn again only when that changes. */
export const NotificationItem = memo(function NotificationItem({ notificationKey }: { notificationKey: string }) {
  const dispatch = useAppDispatch();
  const color = useColor();
  const isHighlightLinks = useHighlightLinks('NAVIGATION_LINK');
  const entry = useAppSelector(({ entities }) => entities.notifications[notificationKey]);
  const words = entry && describeNotification(entry);
  // A record that is gone from the store, or a kind that this edition hides, leaves an empty row.
  // The return has to stay below the hooks, which must run in the same order on each render.
  if (!words) return null;

  const { read, data, createDate } = entry;
  const press = () => {
    // clickNotification does not mark entries that come from the list, so the row does it here. An
    // entry that is already read sends no second request.
    if (!read && data.notificationUuid) dispatch(notificationsRead(data.notificationUuid));
    dispatch(navigateNotification(data, true));
  };
  // The sender stands beside the button, not inside it, so a press on the avatar is not also a
  // press on the notification.
  return (
    <View style={styles.card(color, read)}>
      {words.hasAvatar && <Sender entry={entry} />}
      <TrackedButton
        eventAction={eventsAction.Notification.open_items}
        eventCategory={actionCategory.Notification.open_items}
        eventParam={{ eventLabel: words.label }}
        isHighlightLinks={isHighlightLinks}
        onPress={press}
        buttonStyle={styles.content}
      >
        <View style={[styles.words, read && styles.read]}>
          {!!words.headline && (
            <TextCustom font="fontMedium" style={styles.headline(color)}>
              {words.headline}
            </TextCustom>
          )}
          <Highlighter
            font="fontMedium"
            numberOfLines={3}
            textToHighlight={words.text}
            searchWords={words.name ? [words.name] : []}
            highlightStyle={styles.name(color)}
            style={styles.text(color)}
          />
          <View style={styles.date}>
            <Icon
              type="material"
              name="schedule"
              size={variables.fontSizeNormal}
              color={color.cardNotificationIconColor}
            />
            <TextCustom style={styles.dateText}>
              {getDateTimeChatString(createDate ?? new Date(), format.chatDateFormat)}
            </TextCustom>
          </View>
        </View>
        {!read && !!entry.countNotification && <Count count={entry.countNotification} />}
      </TrackedButton>
    </View>
  );
});

/**
 * Shows 99 as it is and 100 as 99+. The caller leaves the badge out for a missing count or zero.
 * The digits do not grow with the text size of the system.
 */
function Count({ count }: { count: number }) {
  const color = useColor();
  return (
    <View style={styles.count(color)}>
      <TextCustom font="fontMedium" allowFontScaling={false} style={styles.countText(color)}>
        {count > 99 ? '99+' : count}
      </TextCustom>
    </View>
  );
}

/** The member who caused it, or the picture of the article. */
function Sender({ entry: { data, imageUrl, currentDisplayName, isAdvisoryCouncil } }: { entry: NotificationEntry }) {
  const color = useColor();
  // An article shows the picture of the entry, anything else the photo of the member. The word
  // default means that there is no picture, so it must not be passed on as an address.
  const picture = data.articleId ? imageUrl : data.userPhotoUrl;
  const photo = picture === 'default' ? undefined : picture;
  // A missing, zero or unreadable id becomes undefined: '42' gives 42, while '0' gives undefined.
  // Without an id the avatar cannot be pressed and is hidden from screen readers.
  const userId = Number(data.userId) || undefined;
  const user = {
    userId,
    displayName: currentDisplayName || data.displayName,
    userPhotoUrl: photo,
    isAdvisoryCouncil,
  };
  return (
    <UserAvatar
      user={user}
      aria-hidden={!userId}
      disableOnPress={!userId}
      rightBottom={-3}
      numberPopTo={2}
      containerStyle={[styles.avatar, !!photo && { backgroundColor: color.grey5 }]}
    />
  );
}
