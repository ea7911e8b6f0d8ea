/*
 * Puts an article together from head, text, footer and further articles in one scrolling page.
 * useArticle supplies the entry, the error and the function to load again; until the text is
 * there, a spinner or the error stands below the head.
 */
import { useRef } from 'react';
import { ActivityIndicator, ScrollView, View } from 'react-native';

import { t } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes';
import { Html } from '@/ui/html/Html';
import { ErrorReloadView } from '@/ui/layout/ErrorReloadView';
import { SafeView } from '@/ui/layout/SafeView';
import { useColor } from '@/ui/theme/useColor';

import { ArticleFooter } from './ArticleFooter';
import { ArticleHead } from './ArticleHead';
import { articleReaderStyles as styles } from './articleReaderStyles';
import { OtherNewArticleForMeList } from './OtherNewArticleForMeList';
import { openPicture, openTextLink } from './openTextLink';
import { useArticle } from './useArticle';

export default function ArticleScreen({ route: { params } }: ScreenProps<'Article'>) {
  const color = useColor();
  const { entry, error, load } = useArticle(params);
  const page = useRef<ScrollView>(null);
  // Wraps the whole page, so a position measured against it is also a scroll offset.
  const content = useRef<View>(null);

  const scrollTo = (place: View) => {
    // Stops 10 short of the place to leave a little room above it: a top of 300 scrolls to 290.
    if (content.current) place.measureLayout(content.current, (_, top) => page.current?.scrollTo({ y: top - 10 }));
  };
  const presses = { onLink: openTextLink, onPicture: openPicture, onPlace: scrollTo };
  // Can be undefined even when the entry exists, and the page then keeps waiting. An empty string
  // counts as loaded.
  const text = entry?.article.summaryHTML;
  const waiting = error ? (
    <ErrorReloadView title={error} onRefresh={load} />
  ) : (
    <ActivityIndicator color={color.activityIndicatorColor} aria-label={t('GLOBAL.LOADING')} />
  );
  return (
    <SafeView>
      <ScrollView ref={page} showsVerticalScrollIndicator={false}>
        <View ref={content}>
          <ArticleHead entry={entry} title={params.title} {...presses} />
          {entry && text !== undefined ? (
            <>
              <View style={styles.text}>
                <Html html={text} {...presses} />
              </View>
              <ArticleFooter entry={entry} />
              <OtherNewArticleForMeList articleId={params.articleId} />
            </>
          ) : (
            waiting
          )}
        </View>
      </ScrollView>
    </SafeView>
  );
}
