/*
 * A fixed table that ties the English sentence to send to an event name, the key of a translated
 * label and an icon.
 */
import type { TextKey } from '@/core/texts/translate';
import type { DrawingName } from '@/ui/icons/drawings';

import type { CommunityFeedback } from './reactionActions';

interface ReactionChoice {
  /** Sent as it stands, whatever the language of the member. */
  feedback: CommunityFeedback;
  /**
   * A further choice needs its event added to this union, and a feedback that CommunityFeedback
   * admits.
   */
  event: 'encourage' | 'concern' | 'surprise' | 'entertain' | 'inform';
  text: TextKey;
  icon: DrawingName;
}

/** What an article can do to a member. */
export const reactionChoices: ReactionChoice[] = [
  { feedback: 'it encouraged me', event: 'encourage', text: 'REACTION.ENCOURAGED', icon: 'emojiHappy' },
  { feedback: 'it concerned me', event: 'concern', text: 'REACTION.CONCERNED', icon: 'emojiConfuse' },
  { feedback: 'it surprised me', event: 'surprise', text: 'REACTION.SURPRISED', icon: 'emojiSurprised' },
  { feedback: 'it entertained me', event: 'entertain', text: 'REACTION.ENTERTAINED', icon: 'emojiGlad' },
  { feedback: 'it informed me', event: 'inform', text: 'REACTION.INFORMED', icon: 'lightBulb' },
];
