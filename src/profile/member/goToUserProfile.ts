/*
 * Leads from a member shown elsewhere to that member's profile page, or does nothing in editions
 * without such pages.
 */
import type { SocialWallUser } from '@/community/wall/socialWallTypes';
import { isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { navigate } from '@/navigation/NavigationService';

/**
 * Read once, when the module is loaded.
 */
const isOffered = isGetProjectConfig(flags.projectShowOtherProfile);

/** Opens a member's profile, where the edition shows them. */
export const goToUserProfile = (
  user: Pick<SocialWallUser, 'userId'> & Partial<SocialWallUser>,
  numberPopTo?: number,
) => {
  if (isOffered) navigate('UserProfile', { userId: user.userId, user, numberPopTo });
};
