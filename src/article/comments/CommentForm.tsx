/*
 * Draws the multiline comment field and its submit button for both the new comment and the edit
 * page. It holds no state of its own: value, error and submit come in through `form`, made by
 * useCommentForm in the caller.
 */
import { StyleSheet } from 'react-native';

import { TrackedButton } from '@/ui/buttons/ButtonCustom';
import type { TrackedEvent } from '@/ui/buttons/trackPress';
import { Icon } from '@/ui/icons/Icon';
import { InputCustom } from '@/ui/inputs/InputCustom';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import type { useCommentForm } from './useCommentForm';

const maxLength = 1000;

/**
 * Whatever is not named below is collected as `event` and spread on the button. The edit page
 * passes no tracking fields at all, so they must stay optional.
 */
interface Props extends TrackedEvent {
  /**
   * Its `field` is spread on the input first, so the props written after it win over equal ones
   * from the hook.
   */
  form: ReturnType<typeof useCommentForm>;
  label: string;
  placeholder?: string;
  title: string;
  icon: string;
}

/** The words of a comment, and the button that sends them. */
export function CommentForm({ form, label, placeholder, title, icon, ...event }: Props) {
  const color = useColor();
  return (
    <>
      <InputCustom
        {...form.field}
        multiline
        autoFocus
        aria-label={label}
        placeholder={placeholder}
        maxLength={maxLength}
        inputStyle={styles.input}
      />
      <TrackedButton
        {...event}
        secondary
        title={title}
        aria-disabled={!!form.field.errorMessage}
        // A trembling finger presses twice and means one.
        delaySubmit={500}
        onPress={form.submit}
        buttonStyle={styles.button}
      >
        <TextCustom font="fontMedium" style={[styles.title, { color: color.textBtnSecondary }]}>
          {title}
        </TextCustom>
        <Icon name={icon} size={22} color={color.textBtnSecondary} />
      </TrackedButton>
    </>
  );
}

/**
 * The line height follows the font size: a size of 10 would give 14.5.
 */
const styles = StyleSheet.create({
  input: { minHeight: 140, lineHeight: 1.45 * variables.fontSizeNormal },
  button: { flexDirection: 'row', gap: 8 },
  title: { fontSize: variables.fontSizeMedium },
});
