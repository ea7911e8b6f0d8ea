import { memo } from 'react';
import { View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';

import { CardArticle } from '../articleCard/CardArticle';
import { CardQuestion } from '../questionCard/CardQuestion';
import { styles } from './newFeedStyles';
import { articleOf, questionOf } from './newsFeedSelectors';

/** One entry of the feed. It reads its own record, so that it is drawn again only when that changes. */
export const FeedRow = memo(function FeedRow({ feedKey }: { feedKey: string }) {
  const article = useAppSelector((state) => articleOf(state, feedKey));
  const question = useAppSelector((state) => questionOf(state, feedKey));
  return (
    <View style={styles.row}>
      {article && <CardArticle article={article} />}
      {question && <CardQuestion question={question} />}
    </View>
  );
});
