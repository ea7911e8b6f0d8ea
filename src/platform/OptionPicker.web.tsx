import type { CSSProperties } from 'react';

import type * as native from './OptionPicker';

/** Lies over a drawn field and takes its taps. With a smaller font, phones would zoom in. */
export const unseen: CSSProperties = {
  position: 'absolute',
  inset: 0,
  boxSizing: 'border-box',
  width: '100%',
  height: '100%',
  border: 0,
  borderRadius: 4,
  fontSize: 16,
  opacity: 0,
};

export const OptionPicker: typeof native.OptionPicker = ({ label, options, value, placeholder, onChange }) => (
  <select
    aria-label={label}
    value={value}
    onChange={({ target }) => onChange(target.value, target.selectedIndex)}
    style={unseen}
  >
    <option value="">{placeholder}</option>
    {options.map((option) => (
      <option key={option.value} value={option.value}>
        {option.label}
      </option>
    ))}
  </select>
);
