/*
 * Lays a bar over the picture with the article's topics as buttons that open a search for that
 * topic. The topics come from two lists merged into one, and local state decides whether two or
 * all of them are shown. Editions with the flag add the sub-topic as a plain badge that can't be
 * pressed.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { isGetProjectConfig } from '@/core/config/editions';
import { flags } from '@/core/config/flags';
import { t } from '@/core/texts/translate';
import { navigate } from '@/navigation/NavigationService';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import { TrackedButton } from '@/ui/buttons/ButtonCustom';
import { decodeString } from '@/ui/text/decodeString';
import { TextCustom } from '@/ui/text/TextCustom';
import { useHighlightLinks } from '@/ui/theme/accessibilitySetting';
import { useColor } from '@/ui/theme/useColor';

import type { ArticleEntry } from '../records/articleTypes';
import { articleReaderStyles as styles } from './articleReaderStyles';

/**
 * Read once when the module loads, so it is the same for every article.
 */
const hasSubTopic = isGetProjectConfig(flags.projectShowArticleSubTopic);

/** The article's topics, over the foot of its picture: the first two until the member asks for all. */
export function ArticleTopics({ entry: { article, tag = [] } }: { entry: ArticleEntry }) {
  const color = useColor();
  const isHighlightLinks = useHighlightLinks('NAVIGATION_LINK');
  // Decides the end of the slice below: with five topics, false gives slice(0, 2), and true gives
  // slice(0, undefined), which is all five. The toggle itself appears only from three topics on.
  const [showMore, setShowMore] = useState(false);
  // The Set drops repeats and keeps the first position: [a, b] and [b, c] become a, b, c. A
  // missing list counts as empty.
  const topics = [...new Set([...(article.arrayTopics ?? []), ...tag])].map(decodeString);
  // Has to stay below the hooks, which must run in the same order on each render.
  if (!topics.length) return null;

  const white = { color: color.white };
  // Two more hex digits after a six-digit colour are its opacity: 0x59 is 89 of 255, about 35%.
  const badge = [styles.topic, { backgroundColor: `${color.light}59` }];
  return (
    <View style={[styles.topics, { backgroundColor: color.blackOpacity50 }]}>
      <TextCustom font="fontMedium" style={white}>
        {t('ARTICLE.TOPIC')}
      </TextCustom>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.topicRow}>
        {topics.slice(0, showMore ? undefined : 2).map((topic) => (
          <TrackedButton
            key={topic}
            isHighlightLinks={isHighlightLinks}
            eventAction={eventsAction.Article.topic_click}
            eventCategory={actionCategory.Article.topic_click}
            eventParam={{ eventLabel: topic }}
            onPress={() => navigate('Search', { searchKey: topic, filter: 'topic' })}
            buttonStyle={badge}
          >
            <TextCustom style={white}>{topic}</TextCustom>
          </TrackedButton>
        ))}
        {hasSubTopic && article.subTopic && (
          <View style={badge}>
            <TextCustom style={white}>{article.subTopic}</TextCustom>
          </View>
        )}
        {topics.length > 2 && (
          <TextCustom role="button" onPress={() => setShowMore(!showMore)} style={[white, styles.more]}>
            {t(showMore ? 'ARTICLE.SHOW_LESS' : 'ARTICLE.SHOW_MORE')}
          </TextCustom>
        )}
      </ScrollView>
    </View>
  );
}
