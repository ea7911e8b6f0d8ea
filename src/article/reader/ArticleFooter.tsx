/*
 * Closes an article with its source, the question whether it was useful, and the card's row of
 * actions. The question and the row share isAsked, while the count comes from useUseful, so a
 * press takes effect here before the server answers.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { t } from '@/core/texts/translate';
import { CardArticleFooter } from '@/feed/articleCard/CardArticleFooter';
import { navigate } from '@/navigation/NavigationService';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import { useUseful } from '../reactions/useUseful';
import type { ArticleEntry } from '../records/articleTypes';
import { articleReaderStyles as styles } from './articleReaderStyles';
import { PopOverUseful } from './PopOverUseful';

/** Where the text came from, and what the member thinks of it. */
export function ArticleFooter({ entry }: { entry: ArticleEntry }) {
  const color = useColor();
  // Includes a press that is still on its way: with reactedCount 0 it becomes 1 at once, which
  // hides the question.
  const { count } = useUseful(entry);
  const [isAsked, setAsked] = useState(true);
  const { articleId, title, sourceName } = entry.article;
  const source = sourceName && `${t('ARTICLE.SOURCE')}: ${sourceName}`;

  const openComments = () => {
    // A single reaction, comment or share is enough to open the list; with a sum of 0 the member
    // goes straight to writing, and isListNext is passed along.
    const hasActivity = entry.commentedCount + entry.reactedCount + entry.sharedCount > 0;
    if (hasActivity) navigate('CommentArticleList', { articleId, eventLabel: title });
    else navigate('CommentArticle', { articleId, eventLabel: title, isListNext: true });
  };
  return (
    <View style={styles.footer}>
      <View style={[styles.rule, { backgroundColor: color.grey5 }]} />
      {source && (
        <TextCustom font="fontBold" style={styles.source(color)}>
          {source}
        </TextCustom>
      )}
      {isAsked && count + entry.commentedCount === 0 && <PopOverUseful onPressClose={() => setAsked(false)} />}
      <CardArticleFooter
        article={entry}
        isAsked={isAsked}
        onPressComment={openComments}
        formatCount={String}
        style={styles.actions}
      />
    </View>
  );
}
