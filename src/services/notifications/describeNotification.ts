import { flags } from '@/core/config/flags';
import { t } from '@/core/texts/translate';

import { communityEventOf } from './communityEvents';
import type { NotificationEntry } from './notificationsTypes';

interface Description {
  headline: string;
  text: string;
  /** Stands out in the text. */
  name?: string;
  hasAvatar: boolean;
  /** How the analytics know the row. */
  label: string;
}

/** The words of a row in the list; nothing for a notification that this edition does not show. */
export const describeNotification = (entry: NotificationEntry): Description | undefined => {
  const { title: headline, content: text, data } = entry;
  const { pageType, displayName, roomId, postId } = data;
  const plain = { headline, text, hasAvatar: true, label: headline };
  if (pageType === 'resource_clinical_trails')
    return flags.projectZoretHideClinicalTrial ? undefined : { ...plain, hasAvatar: false };
  if (!pageType) return plain;

  const name = displayName && (entry.currentDisplayName || displayName);
  const byMember = { ...plain, name, text: name ? `${name} - ${text}` : text };
  if (pageType === 'custom_push_notification') return { ...byMember, hasAvatar: data.isShowImage !== 'false' };
  if (postId) {
    const ofPost = { ...byMember, headline: '', label: String(postId) };
    if (pageType === 'mentioned_on_post') return { ...ofPost, text: headline + text };
    // The server words it so that it follows the name.
    return communityEventOf(pageType) ? { ...ofPost, text: (name ?? '') + text } : ofPost;
  }
  return roomId ? { ...byMember, headline: t('CHAT.NEW_MESSAGE') } : byMember;
};
