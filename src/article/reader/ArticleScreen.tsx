import { useRef } from 'react';
import { ActivityIndicator, ScrollView, View } from 'react-native';

import { t } from '@/core/texts/translate';
import { ProgressiveImage } from '@/feed/articleCard/ProgressiveImage';
import type { ScreenProps } from '@/navigation/routes';
import { Html } from '@/ui/html/Html';
import { readText } from '@/ui/html/readHtml';
import { ErrorReloadView } from '@/ui/layout/ErrorReloadView';
import { SafeView } from '@/ui/layout/SafeView';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import { ArticleDates } from './ArticleDates';
import { ArticleFooter } from './ArticleFooter';
import { ArticleTopics } from './ArticleTopics';
import { articleReaderStyles as styles } from './articleReaderStyles';
import { OtherNewArticleForMeList } from './OtherNewArticleForMeList';
import { openPicture, openTextLink } from './openTextLink';
import { SocialShare } from './SocialShare';
import { useArticle } from './useArticle';

export default function ArticleScreen({ route: { params } }: ScreenProps<'Article'>) {
  const color = useColor();
  const { entry, error, load } = useArticle(params);
  const page = useRef<ScrollView>(null);
  const content = useRef<View>(null);

  const scrollTo = (place: View) => {
    if (content.current) place.measureLayout(content.current, (_, top) => page.current?.scrollTo({ y: top - 10 }));
  };
  const presses = { onLink: openTextLink, onPicture: openPicture, onPlace: scrollTo };
  const { title = params.title, blurbHTML, summaryHTML } = entry?.article ?? {};
  return (
    <SafeView>
      <ScrollView ref={page} showsVerticalScrollIndicator={false}>
        <View ref={content}>
          {entry && (
            <View>
              <ProgressiveImage uri={entry.detailImageUrl} thumbnail={entry.newsfeedThumbUrl} style={styles.picture} />
              <ArticleTopics entry={entry} />
            </View>
          )}
          <View style={styles.article}>
            <View style={styles.heading}>
              <TextCustom role="heading" aria-level={1} font="fontBold" style={styles.title(color)}>
                {readText(title)}
              </TextCustom>
              {!!blurbHTML && <Html html={blurbHTML} textStyle={styles.blurb(color)} {...presses} />}
            </View>
            {entry && (
              <View style={styles.dates}>
                <ArticleDates article={entry.article} />
                <SocialShare entry={entry} />
              </View>
            )}
            {summaryHTML !== undefined && <Html html={summaryHTML} {...presses} />}
            {summaryHTML === undefined &&
              (error ? (
                <ErrorReloadView title={error} onRefresh={load} />
              ) : (
                <ActivityIndicator color={color.activityIndicatorColor} aria-label={t('GLOBAL.LOADING')} />
              ))}
          </View>
          {entry && <ArticleFooter entry={entry} />}
          <OtherNewArticleForMeList articleId={params.articleId} />
        </View>
      </ScrollView>
    </SafeView>
  );
}
