/*
 * Draws a labelled radio group with one row per option. It keeps no choice itself: a press reports
 * the option's value, and the parent passes it back as `selected`.
 */
import { View } from 'react-native';

import { AnswerRow } from '@/feed/questionCard/AnswerList';
import { variables } from '@/ui/theme/variables';

/**
 * `Value` ties the options, the selection and the callback to the same set of strings.
 */
interface Props<Value extends string> {
  label: string;
  options: { label: string; value: Value }[];
  selected?: Value;
  onSelected: (value: Value) => void;
}

/** The ways in which something can be shared, of which the member chooses one. */
export const ShareOptionList = <Value extends string>({ label, options, selected, onSelected }: Props<Value>) => (
  <View role="radiogroup" aria-label={label} style={{ gap: variables.spacingSmall }}>
    {options.map((option) => (
      <AnswerRow
        key={option.value}
        role="radio"
        title={option.label}
        isChosen={option.value === selected}
        onPress={() => onSelected(option.value)}
      />
    ))}
  </View>
);
