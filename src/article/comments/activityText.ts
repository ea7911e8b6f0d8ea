import { t } from '@/core/texts/translate';

import type { CommunityActivity } from '../records/articleTypes';

/** What a member did with an article, and how the list says so: every text begins with the member's name. */
export const activityOf = ({
  communityType,
  communityReaction,
  communityFeedback,
  userDisplayName: name,
}: CommunityActivity) => {
  // The server's own words, whatever the language of the member.
  switch (communityType.trim().toLowerCase()) {
    case 'reacted':
      return {
        kind: 'reaction',
        text: `${name} ${communityReaction?.replace(`${name} `, '') || t('ARTICLE.IT_USEFUL')}`,
      };
    case 'shared':
      return { kind: 'share', text: `${name} ${t('COMMUNITY.SHARED')}` };
    default:
      return { kind: 'comment', text: `${name}\n${communityFeedback}`.trimStart() };
  }
};
