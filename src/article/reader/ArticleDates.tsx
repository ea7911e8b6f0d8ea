/*
 * Draws a coloured bar and, beside it, up to two dated lines. The first line takes the published
 * date, or else the update date, or else the creation date; the second appears only if there is a
 * review date.
 */
import { View } from 'react-native';

import { type TextKey, t } from '@/core/texts/translate';
import { convertDateType } from '@/core/utils/dates';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import type { ArticleRecord } from '../records/articleTypes';
import { articleReaderStyles as styles } from './articleReaderStyles';

export function ArticleDates({ article }: { article: ArticleRecord }) {
  const color = useColor();
  const { datePublished, updateDate, createDate, lastReviewedDate } = article;
  const line = (label: TextKey, date?: string | null) => {
    // A null or undefined date passes through && unchanged, so React renders nothing and the label
    // doesn't stand alone.
    const text = date && `${t(label)} ${convertDateType(date, 'MM/DD/YYYY')}`;
    return text && <TextCustom style={styles.date(color)}>{text}</TextCustom>;
  };
  return (
    <>
      <View style={[styles.bar, { backgroundColor: color.articleDividerBg }]} />
      <View style={styles.dateLines}>
        {line('ARTICLE.PUBLISH', datePublished ?? updateDate ?? createDate)}
        {line('ARTICLE.LAST_REVIEWED_ON', lastReviewedDate)}
      </View>
    </>
  );
}
