/*
 * Shows the texts of an article card from top to bottom: the source, a note that the article is
 * new, the title and the summary. It keeps no state; the entry and two flags come from the card,
 * while colours and font follow the settings of the member.
 */
import { View } from 'react-native';

import type { ArticleEntry } from '@/article/records/articleTypes';
import { t } from '@/core/texts/translate';
import { Icon } from '@/ui/icons/Icon';
import { stylesGlobal } from '@/ui/styles/stylesGlobal';
import { TextCustom } from '@/ui/text/TextCustom';
import { useAccessibility, useHighlightLinks } from '@/ui/theme/accessibilitySetting';
import { fontOpenSans } from '@/ui/theme/fonts';
import { useColor } from '@/ui/theme/useColor';

import { styles } from './cardArticleStyles';

interface Props {
  entry: ArticleEntry;
  /**
   * Puts the words for a new article ahead of the title, in the style for invisible text.
   */
  isNew?: boolean;
  /**
   * Adds the line with the source, but only when the article names one.
   */
  isMyTopic?: boolean;
}

/** What the card says of its article. */
export function CardArticleText({ entry, isNew, isMyTopic }: Props) {
  const color = useColor();
  // Only the title is drawn as a highlighted link; the summary stays plain.
  const isHighlightLinks = useHighlightLinks('NAVIGATION_LINK');
  const isOpenSans = useAccessibility().fontFamily === fontOpenSans;
  // The colour goes with the chosen font, not with the weight: under Open Sans both title and
  // summary take the colour named bold, and under another font both take the regular one.
  const ink = { color: isOpenSans ? color.cardArticleFontBoldColor : color.cardArticleFontRegularColor };
  const { title, sourceName } = entry.article;
  return (
    <>
      {isMyTopic && sourceName && (
        <View style={styles.source}>
          <Icon name="ios-list" size={18} color={color.cardArticleSourceText} />
          <TextCustom font="fontMedium" numberOfLines={1} style={{ color: color.cardArticleSourceText }}>
            {sourceName}
          </TextCustom>
        </View>
      )}
      {isNew && <TextCustom style={stylesGlobal.invisibleText}>{t('NEW_FEED.NEW_ARTICLE')}</TextCustom>}
      <TextCustom
        decode
        role="heading"
        font="fontBold"
        numberOfLines={4}
        isHighlightLinks={isHighlightLinks}
        style={[styles.title, ink]}
      >
        {title}
      </TextCustom>
      <TextCustom decode numberOfLines={3} style={[styles.summary, ink]}>
        {entry.summary}
      </TextCustom>
    </>
  );
}
