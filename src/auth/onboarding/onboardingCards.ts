/*
 * Describes the introduction's cards as data, in the order in which they are shown. The last card
 * is found by the length of the list, so an entry can be added without touching the buttons.
 */
import { t } from '@/core/texts/translate';
import { ONBOARDING_NEWS_FEED, ONBOARDING_RELATED_RESOURCES, ONBOARDING_SOCIAL_WALL } from '@/ui/media/images';

export interface Card {
  image: number;
  /**
   * Also serves as the card's React key, so no two cards may share a title.
   */
  title: string;
  subtitle?: string;
  text?: string;
  /** The words that stand out. */
  marked: string[];
  /** Shows the sign of a post's menu, between two halves of a sentence. */
  menuSign?: readonly [before: string, after: string];
}

/**
 * The texts are translated once, when the module loads. A marked phrase has to occur in the card's
 * translated lines to stand out.
 */
export const cards: Card[] = [
  {
    image: ONBOARDING_NEWS_FEED,
    title: t('ONBOARDING.NEWS_FEED_WELCOME'),
    subtitle: t('ONBOARDING.NEWS_FEED_TITLE'),
    text: t('ONBOARDING.NEWS_FEED_DESCRIPTION'),
    marked: [t('ONBOARDING.NEWS_FEED_WELCOME'), t('ONBOARDING.NEWS_FEED')],
  },
  {
    image: ONBOARDING_SOCIAL_WALL,
    title: t('ONBOARDING.COMMUNITY_CHAT_WELCOME'),
    marked: [t('ONBOARDING.COMMUNITY_CHAT')],
  },
  {
    image: ONBOARDING_RELATED_RESOURCES,
    title: t('ONBOARDING.RELATED_RESOURCES_WELCOME'),
    marked: [t('ONBOARDING.POST'), t('ONBOARDING.RELATED_RESOURCES')],
    menuSign: [t('ONBOARDING.RELATED_RESOURCES_DESCRIPTION'), t('ONBOARDING.RELATED_RESOURCES_DESCRIPTION_MORE')],
  },
];
