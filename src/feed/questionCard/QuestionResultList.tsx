/*
 * Draws the share of each answer as a number and a bar. The list works out one width for all the
 * numbers, and each row then counts up by itself while its bar grows.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { Animate } from '@/ui/animations/Animate';
import { TextCustom } from '@/ui/text/TextCustom';
import { useAccessibility } from '@/ui/theme/accessibilitySetting';
import { useColor } from '@/ui/theme/useColor';
import { moderateScale } from '@/ui/theme/variables';

import { styles } from './questionCardStyles';
import type { FeedQuestionResult } from './questionCardTypes';

/** How the community has answered: a bar for each answer. */
export function QuestionResultList({ results }: { results: FeedQuestionResult[] }) {
  const { textSpacing } = useAccessibility();
  // Counts characters, the decimal point included: 53.49 has five, which makes 34 + 8 * 5 = 74
  // before scaling. The least is two, which also covers an empty list.
  const digits = Math.max(2, ...results.map(({ percent }) => String(percent).length));
  // The member's extra letter spacing is added for each character, so that the column widens with
  // the text.
  const width = moderateScale(34 + 8 * digits) + textSpacing * digits;
  return (
    <View role="list" style={styles.answers}>
      {results.map(({ answer, percent }) => (
        <ResultRow key={answer} text={answer} value={percent} width={width} />
      ))}
    </View>
  );
}

interface RowProps {
  text: string;
  value: number;
  /** Of the percentage, so that all bars begin below each other. */
  width: number;
}

function ResultRow({ text, value, width }: RowProps) {
  const color = useColor();
  // The running number is only for the eye: the row's label uses the value itself, so a screen
  // reader gets the final figure at once. Font scaling is off for the number because the width of
  // its column does not allow for it.
  const percent = `${useCountUp(value)}%`;
  return (
    <View accessible role="listitem" aria-label={`${text}: ${value}%`} style={styles.result}>
      <TextCustom
        font="fontMedium"
        allowFontScaling={false}
        style={[styles.percent, { width, color: color.cardResultPercentText }]}
      >
        {percent}
      </TextCustom>
      <View style={[styles.bar, { backgroundColor: color.cardQuestion }]}>
        <Animate
          enter="growX"
          duration={500}
          style={[styles.fill, { width: `${value}%`, backgroundColor: color.cardResultFillArea }]}
        />
        <TextCustom
          font="fontMedium"
          numberOfLines={2}
          style={[styles.resultText, { color: color.cardQuestionCheckTitle }]}
        >
          {text}
        </TextCustom>
      </View>
    </View>
  );
}

/** Counts to the value in steps of ten, while the bar grows. */
const useCountUp = (value: number) => {
  const [progress, setProgress] = useState(0);
  useEffect(() => {
    // Ends the chain after the last step; a value of 0 starts no timer at all.
    if (progress >= value) return;
    // Each step changes the state, which runs the effect again and sets the next timer. 53.49 goes
    // through 10, 20, 30, 40 and 50, and the minimum stops the sixth step at 53.49 instead of 60.
    const timer = setTimeout(() => setProgress(Math.min(value, progress + 10)), 40);
    // Drops a step that is still waiting when the row goes away or its value changes.
    return () => clearTimeout(timer);
  }, [progress, value]);
  return progress;
};
