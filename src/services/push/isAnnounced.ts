import { flags } from '@/core/config/flags';
import { findOpenParams } from '@/navigation/NavigationService';
import type { PushMessage } from '@/platform/push';

/** Whether a message that arrives while the member is here leads to something that is not open already. */
export const isAnnounced = ({ data: { roomId, articleId, postId, screenName } }: PushMessage) => {
  if (screenName && flags.projectZoretHideClinicalTrial) return false;
  const openRoom = findOpenParams('ChatDetail')?.room.id;
  const isOtherRoom = !!roomId && String(roomId) !== String(openRoom);
  return isOtherRoom || !!articleId || !!postId || !!screenName;
};
