import type { SocialWallUser } from '@/community/wall/socialWallTypes';
import { useAppSelector } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { Avatar, type AvatarProps } from '@/ui/media/Avatar';

import { goToUserProfile } from './goToUserProfile';

interface Props extends Omit<AvatarProps, 'source' | 'isAdvisoryCouncil'> {
  /** Without one it is the member's own. */
  user?: Partial<SocialWallUser>;
  /** How many screens close when a chat is opened from the profile. */
  numberPopTo?: number;
  disableOnPress?: boolean;
}

/** A member's photo; a press opens the profile. One's own is always the newest. */
export function UserAvatar({ user, numberPopTo, disableOnPress, onPress, ...rest }: Props) {
  const myUserId = useAppSelector((state) => state.login.key?.user.userId);
  const mine = useAppSelector((state) => state.myProfileReducer.response);
  const { userId = user ? undefined : myUserId, displayName: name = '' } = user ?? {};
  const isOwn = !!userId && userId === myUserId;
  const uri = isOwn ? mine.userPhotoUrl : user?.userPhotoUrl;
  return (
    <Avatar
      aria-label={name ? name + t('SOCIAL_WALL.ACCESS_AVATAR') : undefined}
      accessibilityHint={name && !disableOnPress ? t('SOCIAL_WALL.ACCESS_NAV_AVATAR', { name }) : undefined}
      {...rest}
      source={{ uri }}
      isAdvisoryCouncil={(user ?? mine).isAdvisoryCouncil}
      onPress={
        disableOnPress
          ? undefined
          : (event) => {
              onPress?.(event);
              if (userId) goToUserProfile({ ...user, userId }, numberPopTo);
            }
      }
    />
  );
}
