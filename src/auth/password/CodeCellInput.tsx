/*
 * Draws a code as a row of underlined cells, while a single transparent text field across them
 * takes the typing. Both show the same value: each cell picks the character at its own index, and
 * the length tells which cell comes next. One native field leaves pasting, deleting and code
 * autofill to the platform.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';

import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

interface Props extends TextInputProps {
  value: string;
  /** The number of cells. */
  maxLength: number;
  errorMessage?: string;
}

/** A cell for each digit of a code. The field itself lies over them, unseen. */
export function CodeCellInput({ value, maxLength, errorMessage, ...rest }: Props) {
  const color = useColor();
  const [isFocus, setFocus] = useState(false);
  // Marks the cell that the next digit will fill. With focus and the value "123" that is index 3,
  // the fourth cell; a full code of six gives index 6, which no cell has, so none is marked.
  const line = (index: number) => ({
    borderBottomColor: isFocus && index === value.length ? color.buttonSecondary : color.pinCodeInputText,
  });
  return (
    <View>
      <View style={styles.cells}>
        {Array.from({ length: maxLength }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
          <View key={index} style={[styles.cell, line(index)]}>
            <TextCustom aria-hidden font="fontBold" style={[styles.digit, { color: color.pinCodeInputText }]}>
              {value[index]}
            </TextCustom>
          </View>
        ))}
        <TextInput
          {...rest}
          value={value}
          maxLength={maxLength}
          caretHidden
          spellCheck={false}
          style={styles.field}
          onFocus={() => setFocus(true)}
          onBlur={(event) => {
            setFocus(false);
            // This handler comes after the spread props and replaces the caller's onBlur, so it
            // has to pass the event on.
            rest.onBlur?.(event);
          }}
        />
      </View>
      {errorMessage ? (
        <TextCustom role="alert" style={[styles.error, { color: color.textErrorColor }]}>
          {errorMessage}
        </TextCustom>
      ) : null}
    </View>
  );
}

/**
 * The field fills the whole row, so a press on a cell focuses it.
 */
const styles = StyleSheet.create({
  cells: { flexDirection: 'row', alignSelf: 'center', gap: variables.spacingSmall },
  cell: { alignItems: 'center', justifyContent: 'center', width: 40, height: 52, borderBottomWidth: 6 },
  digit: { fontSize: variables.fontSizeExLarge },
  field: { ...StyleSheet.absoluteFill, opacity: 0, fontSize: variables.fontSizeNormal },
  error: { marginTop: variables.spacingSmall, textAlign: 'center' },
});
