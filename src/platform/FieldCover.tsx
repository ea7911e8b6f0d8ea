import { Pressable, StyleSheet } from 'react-native';

interface Props {
  label: string;
  /** The value as it is shown, for screen readers. */
  text?: string;
  onPress: () => void;
}

/** Lies unseen over a drawn field, whose value is chosen elsewhere. */
export const FieldCover = ({ label, text, onPress }: Props) => (
  <Pressable
    role="combobox"
    aria-label={label}
    aria-valuetext={text}
    onPress={onPress}
    style={StyleSheet.absoluteFill}
  />
);
