/*
 * Draws the picture with its topics, the title, the blurb, and the dates with the share buttons.
 * It works in two stages: before the entry arrives only the heading can be drawn, from the
 * caller's title, and the rest joins it afterwards.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { ProgressiveImage } from '@/feed/articleCard/ProgressiveImage';
import { Html } from '@/ui/html/Html';
import { readText } from '@/ui/html/readHtml';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import type { ArticleEntry } from '../records/articleTypes';
import { ArticleDates } from './ArticleDates';
import { ArticleTopics } from './ArticleTopics';
import { articleReaderStyles as styles } from './articleReaderStyles';
import { SocialShare } from './SocialShare';

/** What a press in an article's texts does. */
export type TextPresses = Pick<ComponentProps<typeof Html>, 'onLink' | 'onPicture' | 'onPlace'>;

/**
 * Extending TextPresses lets the screen hand one set of handlers to both the blurb and the main
 * text.
 */
interface Props extends TextPresses {
  /** Missing until the article is here; its title the caller knows before. */
  entry?: ArticleEntry;
  /**
   * Gives way to the record's own title once the entry is there; if the caller has none, the
   * heading starts from an empty string.
   */
  title?: string;
}

/** Everything above the text itself. */
export function ArticleHead({ entry, title = '', ...presses }: Props) {
  const color = useColor();
  // May be undefined or empty. The !! below turns both into false, because a bare empty string
  // would itself become a child of the View.
  const blurb = entry?.article.blurbHTML;
  return (
    <>
      {entry && (
        <View>
          <ProgressiveImage uri={entry.detailImageUrl} thumbnail={entry.newsfeedThumbUrl} style={styles.picture} />
          <ArticleTopics entry={entry} />
        </View>
      )}
      <View style={styles.head}>
        <TextCustom role="heading" aria-level={1} font="fontBold" style={styles.title(color)}>
          {readText(entry?.article.title ?? title)}
        </TextCustom>
        {!!blurb && <Html html={blurb} textStyle={styles.blurb(color)} {...presses} />}
        {entry && (
          <View style={styles.dates}>
            <ArticleDates article={entry.article} />
            <SocialShare entry={entry} />
          </View>
        )}
      </View>
    </>
  );
}
