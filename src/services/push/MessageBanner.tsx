/*
 * Shows the push message held in the store as a banner and removes it once it is pressed or
 * hidden. Pressing also dispatches the message's data for navigation. The kind of message decides
 * how title and body are joined and whether the picture is drawn as a member's avatar.
 */
import { Image, StyleSheet } from 'react-native';

import { api } from '@/core/config/api';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Picture } from '@/platform/Picture';
import type { PushMessage } from '@/platform/push';
import { communityEventOf } from '@/services/notifications/communityEvents';
import { clearNotificationMessage, navigateNotification } from '@/services/notifications/notificationsActions';
import { Avatar } from '@/ui/media/Avatar';
import { ICON_NOTIFICATION, ICON_NOTIFICATION_PRODUCTION } from '@/ui/media/images';
import { NotificationContainer } from '@/ui/overlays/NotificationContainer';
import { useColor } from '@/ui/theme/useColor';

/** Announces a message that has arrived while the application is open. */
export function MessageBanner() {
  const dispatch = useAppDispatch();
  const message = useAppSelector((state) => state.notifications.notification);
  if (!message) return null;

  // The empty defaults matter for community messages, whose title and body are joined: a missing
  // title would otherwise read "undefined" in front of the body.
  const { id, title = '', body = '', data } = message;
  // The server words these so that they follow the name.
  const isCommunity = !!communityEventOf(data.pageType);
  const clear = () => dispatch(clearNotificationMessage());
  // Clearing first is fine for the navigation, because data was taken from the message of this
  // render.
  const open = () => {
    clear();
    dispatch(navigateNotification(data));
  };
  // With the id as key, a message that replaces another gets a fresh container instead of the old
  // one's state.
  return (
    <NotificationContainer
      key={id}
      title={isCommunity ? '' : title}
      body={isCommunity ? title + body : body}
      onPress={open}
      onHidden={clear}
    >
      <MessagePicture message={message} isMember={isCommunity || data.pageType === 'chat_message'} />
    </NotificationContainer>
  );
}

/** Who has written, or what it is about; our own sign when the message brings no picture. */
function MessagePicture({ message: { data, imageUrl }, isMember }: { message: PushMessage; isMember: boolean }) {
  const color = useColor();
  // The first non-empty address wins, the sender's photo before the pictures of the message.
  const picture = data.userPhotoUrl || imageUrl || data.imageUrl;
  // The word "default" stands for no picture. As it is compared after the choice, a userPhotoUrl
  // of "default" with an imageUrl set still ends without an address: a member gets the Avatar with
  // no uri, other messages the icon.
  const uri = picture === 'default' ? undefined : picture;
  const ground = !!uri && { backgroundColor: color.grey5 };
  if (isMember) return <Avatar aria-hidden source={{ uri }} containerStyle={ground} />;
  if (uri) return <Picture uri={uri} style={styles.picture} />;
  return <Image source={api.isProduction ? ICON_NOTIFICATION_PRODUCTION : ICON_NOTIFICATION} style={styles.picture} />;
}

const styles = StyleSheet.create({ picture: { width: 50, height: 50, borderRadius: 4 } });
