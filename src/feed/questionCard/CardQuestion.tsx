import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { CardContainer } from '@/ui/layout/CardContainer';
import { TextCustom } from '@/ui/text/TextCustom';
import { variables } from '@/ui/theme/variables';

import type { FeedQuestion } from '../newsFeed/newsFeedTypes';

interface Props {
  question: FeedQuestion;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A question to the member, between the articles. */
export function CardQuestion({ question, containerStyle }: Props) {
  return (
    <CardContainer style={[styles.card, containerStyle]}>
      <TextCustom>{question.questionCard}</TextCustom>
      <TextCustom role="heading" font="fontMedium" style={styles.title}>
        {question.question}
      </TextCustom>
    </CardContainer>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 6, padding: variables.spacingDefault },
  title: { fontSize: variables.fontSizeMedium, textAlign: 'center' },
});
