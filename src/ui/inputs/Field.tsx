import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { TextCustom } from '@/ui/text/TextCustom';
import type { FontSet } from '@/ui/theme/fonts';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

export interface FieldProps {
  label?: string;
  errorMessage?: string;
  /** Draws the entry as wrong without saying why. */
  isWrong?: boolean;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  fontFamilyCustom?: FontSet;
  isForceDefaultTheme?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

interface Props extends FieldProps {
  isFocus?: boolean;
  /** By which the field points at the text of its error. */
  errorId?: string;
  children: ReactNode;
}

/** What all fields of a form have: a label, a box, and what is wrong with the entry. */
export function Field({
  label,
  errorMessage,
  isWrong,
  leftIcon,
  rightIcon,
  fontFamilyCustom,
  isForceDefaultTheme,
  containerStyle,
  isFocus,
  errorId,
  children,
}: Props) {
  const color = useColor(isForceDefaultTheme ? 'default' : undefined);
  const focused = {
    borderColor: color.loadingPrimary,
    boxShadow: `0 0 0 1px ${color.loadingPrimary}, 0 0 0 4px ${color.loadingPrimary}29`,
  };
  const wrong = { borderColor: color.danger, boxShadow: `0 0 0 1px ${color.danger}` };
  return (
    <View style={containerStyle}>
      {label ? (
        // The field itself is named by it.
        <TextCustom aria-hidden fontFamilyCustom={fontFamilyCustom} style={{ color: color.textNormalColor }}>
          {label}
        </TextCustom>
      ) : null}
      <View
        style={[styles.box, { borderColor: color.grey4 }, errorMessage || isWrong ? wrong : null, isFocus && focused]}
      >
        {leftIcon}
        {children}
        {rightIcon}
      </View>
      {errorMessage ? (
        <View style={styles.error}>
          <Icon name="info-fill" size={14} color={color.textErrorColor} />
          <TextCustom
            id={errorId}
            role="alert"
            fontFamilyCustom={fontFamilyCustom}
            style={[styles.errorText, { color: color.textErrorColor }]}
          >
            {/* Some messages bring a sign of their own. */}
            {errorMessage.replace(/^ⓘ\s*/, '')}
          </TextCustom>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: Math.max(44, variables.elementHeightDefault),
    marginTop: 3,
    borderWidth: 1,
    borderRadius: 4,
  },
  error: { flexDirection: 'row', alignItems: 'center', gap: 4, marginTop: 5 },
  errorText: { flex: 1, fontSize: variables.fontSizeSmall },
});
