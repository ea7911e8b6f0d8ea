/*
 * Asks for further articles when it is mounted and shows the answer as cards. The request goes out
 * as an action and the result comes back through the otherNewArticleForMe slice, so this component
 * never handles an error itself. A press on a card opens the reader for that article.
 */
import { ActivityIndicator, View } from 'react-native';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { navigate } from '@/navigation/NavigationService';
import { Picture } from '@/platform/Picture';
import { TrackedTouchable } from '@/ui/buttons/TrackedTouchable';
import { useMount } from '@/ui/hooks/useMount';
import { CardContainer } from '@/ui/layout/CardContainer';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import { articleReaderStyles as styles } from './articleReaderStyles';
import { getOtherNewArticleForMe, type RelatedArticle } from './otherNewArticleForMeActions';

/** What else is new for the member. */
export function OtherNewArticleForMeList({ articleId }: { articleId: number }) {
  const color = useColor();
  const dispatch = useAppDispatch();
  // The slice isn't keyed by article: a reader opened on top of this one replaces the list here
  // too.
  const { otherNewArticle, isLoading } = useAppSelector((state) => state.otherNewArticleForMe);
  // ArticleScreen mounts this list only once the text is there, so the request doesn't start
  // before that.
  useMount(() => dispatch(getOtherNewArticleForMe({ articleId })));

  // Comes before the check on length, so a spinner also covers a list left over from an earlier
  // article.
  if (isLoading) return <ActivityIndicator color={color.activityIndicatorColor} aria-label={t('GLOBAL.LOADING')} />;
  // An empty answer, or a failure with no earlier list, leaves out the heading as well.
  if (!otherNewArticle.length) return null;
  return (
    <View style={styles.related}>
      <TextCustom role="heading" font="fontBold" style={styles.relatedTitle(color)}>
        {t('OTHER_NEW_ARTICLE_FOR_ME.TITLE')}
      </TextCustom>
      {otherNewArticle.map((article) => (
        <OtherNewArticleForMeCard key={article.articleId} article={article} />
      ))}
    </View>
  );
}

/**
 * Passes the title along with the id, which gives the next reader a heading to show while its
 * article loads.
 */
function OtherNewArticleForMeCard({ article }: { article: RelatedArticle }) {
  const color = useColor();
  const { articleId, slug, title, newsfeedSquareUrl } = article;
  return (
    <TrackedTouchable onPress={() => navigate('Article', { articleId, slug, title })}>
      <CardContainer
        style={[
          styles.relatedCard,
          { backgroundColor: color.otherNewArticleForMeBgCard, borderColor: color.cartBorderColor },
        ]}
      >
        <View style={styles.relatedTexts}>
          <TextCustom decode font="fontMedium" style={styles.relatedName(color)}>
            {title}
          </TextCustom>
          <TextCustom style={{ color: color.otherNewArticleForMeBgReadMore }}>
            {t('OTHER_NEW_ARTICLE_FOR_ME.READ_MORE')}
          </TextCustom>
        </View>
        <Picture uri={newsfeedSquareUrl} style={styles.relatedPicture} />
      </CardContainer>
    </TrackedTouchable>
  );
}
