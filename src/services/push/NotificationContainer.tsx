/*
 * Shows the push message held in the store as a banner above the rest of the screen, and takes it
 * away after five seconds or at a tap. The outer component reads the message and hands it to the
 * banner. Both ways out dispatch the same clearing action, so the store alone decides whether a
 * banner stands, and a tap then navigates with the data of the message.
 */
import { useEffect, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { api } from '@/core/config/api';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { AboveAll } from '@/platform/AboveAll';
import { Picture } from '@/platform/Picture';
import type { PushMessage } from '@/platform/push';
import { communityEventOf } from '@/services/notifications/communityEvents';
import { clearNotificationMessage, navigateNotification } from '@/services/notifications/notificationsActions';
import { Animate, type AnimateHandle } from '@/ui/animations/Animate';
import { TrackedTouchable } from '@/ui/buttons/TrackedTouchable';
import { Avatar } from '@/ui/media/Avatar';
import { ICON_NOTIFICATION, ICON_NOTIFICATION_PRODUCTION } from '@/ui/media/images';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

/** Announces a message that has arrived while the application is open. */
export function NotificationContainer() {
  const message = useAppSelector((state) => state.notifications.notification);
  return (
    message && (
      <AboveAll key={message.id}>
        <Banner message={message} />
      </AboveAll>
    )
  );
}

/**
 * Milliseconds that the banner stands before it starts to go; the fade-out of 200 ms comes on top
 * of that.
 */
const duration = 5000;

function Banner({ message }: { message: PushMessage }) {
  const dispatch = useAppDispatch();
  const color = useColor();
  const { top } = useSafeAreaInsets();
  const view = useRef<AnimateHandle>(null);
  // Runs once for each mounted banner, so the time counts from mounting. A message with another id
  // gets a new banner through the `key` above, and with it a full period of its own. The cleanup
  // stops a pending timer, which would otherwise clear the newer message too early.
  useEffect(() => {
    const timer = setTimeout(async () => {
      // The fade-out is awaited before the message is cleared, because clearing unmounts the
      // banner and would cut the animation off.
      await view.current?.run('fadeOut', 200);
      dispatch(clearNotificationMessage());
    }, duration);
    return () => clearTimeout(timer);
  }, [dispatch]);

  // The empty defaults keep the word "undefined" out of the joined text. A community event shows
  // title and body as one sentence with nothing put between them: "Ann " and "likes your post"
  // become "Ann likes your post".
  const { title = '', body = '', data } = message;
  const isCommunity = !!communityEventOf(data.pageType);
  // The banner goes at once here, without the fade-out, and its unmounting cancels the timer.
  const press = () => {
    dispatch(clearNotificationMessage());
    dispatch(navigateNotification(data));
  };
  const ink = { color: color.notificationToastText };
  return (
    <Animate ref={view} enter="fadeIn" duration={200} style={[styles.place, { top: top + 15 }]}>
      <TrackedTouchable
        isHighlightLinks={false}
        onPress={press}
        style={[styles.box, { backgroundColor: color.notificationToastBackground }]}
      >
        <BannerPicture message={message} isMember={isCommunity || data.pageType === 'chat_message'} />
        <View role="alert" style={styles.texts}>
          {!isCommunity && !!title && (
            <TextCustom font="fontMedium" numberOfLines={1} style={ink}>
              {title}
            </TextCustom>
          )}
          <TextCustom numberOfLines={2} style={ink}>
            {isCommunity ? title + body : body}
          </TextCustom>
        </View>
      </TrackedTouchable>
    </Animate>
  );
}

/** Who has written, or what it is about; our own sign when the message brings no picture. */
function BannerPicture({ message: { data, imageUrl }, isMember }: { message: PushMessage; isMember: boolean }) {
  // With `||` an empty address also gives way to the next one, which `??` would not do.
  const picture = data.userPhotoUrl || imageUrl || data.imageUrl;
  // The word 'default' stands for no picture: a member then gets an avatar without an address, any
  // other message the application's icon.
  const uri = picture === 'default' ? undefined : picture;
  if (isMember) return <Avatar aria-hidden source={{ uri }} />;
  if (uri) return <Picture uri={uri} style={styles.picture} />;
  return <Image source={api.isProduction ? ICON_NOTIFICATION_PRODUCTION : ICON_NOTIFICATION} style={styles.picture} />;
}

const styles = StyleSheet.create({
  place: { position: 'absolute', alignSelf: 'center', width: '90%', maxWidth: 500 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderRadius: 5,
    boxShadow: '0 3px 10px rgba(0,0,0,.3)',
  },
  picture: { width: 50, height: 50, borderRadius: 4 },
  texts: { flex: 1, gap: variables.spacingExSmall },
});
