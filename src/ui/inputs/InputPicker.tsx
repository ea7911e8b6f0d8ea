import { t } from '@/core/texts/translate';
import { OptionPicker } from '@/platform/OptionPicker';
import { useColor } from '@/ui/theme/useColor';

import { ChosenValue } from './ChosenValue';
import { Field, type FieldProps } from './Field';
import { FieldIcon } from './FieldIcon';

interface Props extends FieldProps {
  'aria-label'?: string;
  /** Without any, the field shows its value and takes no taps. */
  items: { label: string; value: string }[];
  value?: string;
  placeholder?: string;
  /** Told the empty text and 0 for the first row, which chooses nothing; the first item has the index 1. */
  onChangeValuePicker: (value: string, index: number) => void;
}

/** A field whose value is one of several options. */
export function InputPicker({
  'aria-label': name,
  items,
  value = '',
  placeholder,
  onChangeValuePicker,
  ...field
}: Props) {
  const color = useColor(field.isForceDefaultTheme ? 'default' : undefined);
  const text = items.find((item) => item.value === value)?.label ?? value;
  const label = name || field.label || t('ACCESSIBILITY.OPTIONS_PICKER');
  const arrow = <FieldIcon name="md-arrow-dropdown" color={color.primaryDiagnosisIcon} />;
  return (
    <Field rightIcon={arrow} {...field}>
      <ChosenValue {...field} value={text} placeholder={placeholder} isCovered={items.length > 0} />
      {items.length > 0 && (
        <OptionPicker
          label={label}
          text={text}
          options={items}
          value={value}
          placeholder={placeholder || label}
          onChange={onChangeValuePicker}
        />
      )}
    </Field>
  );
}
