/*
 * Draws a list of options as menu items inside a popover. Opening is left to the popover and its
 * trigger; the handle serves here only to close the menu once an option is pressed.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { Icon } from '@/ui/icons/Icon';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { Popover, type PopoverHandle, type PopoverProps } from './Popover';

interface Props extends Omit<PopoverProps, 'ref' | 'role' | 'children'> {
  /**
   * Required, because the popover makes its trigger pressable only with a label, and this
   * component takes no ref through which a caller could open it otherwise.
   */
  label: string;
  /**
   * The text is also the key and the spoken name of its item, so it must be unique within one
   * menu.
   */
  options: { text: string; icon?: string; onPress: () => void }[];
}

/** What can be done with one thing among many, such as a comment. */
export function PopupMenu({ options, ...rest }: Props) {
  const color = useColor();
  const menu = useRef<PopoverHandle>(null);
  return (
    <Popover ref={menu} role="menu" {...rest}>
      {options.map(({ text, icon, onPress }) => (
        <ButtonCustom
          key={text}
          role="menuitem"
          aria-label={text}
          onPress={() => {
            // Closing comes first, so a caller's onClose has run before the option acts.
            menu.current?.close();
            onPress();
          }}
          buttonStyle={styles.option}
        >
          {icon && <Icon name={icon} size={22} color={color.iconColor} />}
          <TextCustom>{text}</TextCustom>
        </ButtonCustom>
      ))}
    </Popover>
  );
}

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: variables.spacingSmall,
    minWidth: 124,
    minHeight: 48,
    paddingHorizontal: variables.spacingSmall,
  },
});
