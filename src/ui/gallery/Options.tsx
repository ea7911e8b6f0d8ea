/*
 * Draws the controls for a member's display settings and, in browsers, for the edition. Theme,
 * link highlighting, font and spacing are dispatched to the store and read back through
 * `useAccessibility`, so no control keeps a state of its own. An edition is chosen by going to an
 * address with its name in the query, and `api.shortName` tells which one is marked.
 */
import { Platform, StyleSheet, View } from 'react-native';

import { api } from '@/core/config/api';
import { useAppDispatch } from '@/core/store/hooks';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { CheckBoxCustom } from '@/ui/inputs/CheckBoxCustom';
import { TextCustom } from '@/ui/text/TextCustom';
import {
  changeAccessibilitySettingAction,
  disableAccessibilityHighlightLinks,
  enableAccessibilityHighlightLinks,
  spacingTextRange,
  updateAccessibilityFont,
  useAccessibility,
} from '@/ui/theme/accessibilitySetting';
import { fontDyslexia, fontFamily } from '@/ui/theme/fonts';
import { changeTheme } from '@/ui/theme/theme';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

/** What members can choose and what editions change, so that each component is seen under all of it. */
export function Options() {
  const dispatch = useAppDispatch();
  // Each box compares with one value, so a theme other than `darkTheme` or a font other than
  // `fontDyslexia` shows as unchecked. Clearing a box sets the default, not what was chosen
  // before.
  const member = useAccessibility();
  return (
    <>
      <View style={styles.options}>
        <CheckBoxCustom
          title="Dark theme"
          checked={member.themeName === 'darkTheme'}
          onPress={(checked) => dispatch(changeTheme(checked ? 'darkTheme' : 'default'))}
        />
        <CheckBoxCustom
          title="Highlight links"
          checked={member.isHighlightLinks}
          onPress={(checked) =>
            dispatch(checked ? enableAccessibilityHighlightLinks() : disableAccessibilityHighlightLinks())
          }
        />
        <CheckBoxCustom
          title="Dyslexia friendly"
          checked={member.fontFamily === fontDyslexia}
          onPress={(checked) => dispatch(updateAccessibilityFont(checked ? fontDyslexia : fontFamily))}
        />
      </View>
      <Choice
        title="Text spacing"
        choices={spacingTextRange}
        chosen={member.textSpacing}
        onChoose={(textSpacing) => dispatch(changeAccessibilitySettingAction({ textSpacing }))}
      />
      {Platform.OS === 'web' && (
        <Choice
          title="Edition"
          choices={['base', 'nembra', 'ilvo', 'Ostrel', 'zoret', 'fennic', 'serith']}
          chosen={api.shortName}
          onChoose={(edition) => location.assign(`/?SHORT_NAME=${edition}#Gallery`)}
        />
      )}
    </>
  );
}

/**
 * The parent owns the choice: a press only reports a value, and the mark moves once `chosen` comes
 * back changed.
 */
interface ChoiceProps<Value> {
  title: string;
  /**
   * Must hold no duplicates, because each value is also the React key of its button.
   */
  choices: Value[];
  /**
   * Compared with `===`; a value that is not among the choices leaves every button unmarked.
   */
  chosen: Value;
  /**
   * Also called when the value already chosen is pressed again.
   */
  onChoose: (value: Value) => void;
}

/**
 * Generic, so that `onChoose` gets the value back in its own type, a number staying a number,
 * while `String` makes the label. Every button has the border of 2, transparent unless chosen, so
 * that the row does not shift when the choice moves.
 */
function Choice<Value extends string | number>({ title, choices, chosen, onChoose }: ChoiceProps<Value>) {
  const color = useColor();
  return (
    <View role="radiogroup" aria-label={title} style={styles.choice}>
      <TextCustom>{title}</TextCustom>
      {choices.map((value) => (
        <ButtonCustom
          key={value}
          role="radio"
          aria-label={String(value)}
          aria-checked={value === chosen}
          aria-selected={value === chosen}
          onPress={() => onChoose(value)}
          buttonStyle={[styles.value, { borderColor: value === chosen ? color.iconColor : color.transparent }]}
        >
          <TextCustom>{value}</TextCustom>
        </ButtonCustom>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', flexWrap: 'wrap', columnGap: variables.spacingDefault },
  choice: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  value: { minWidth: 32, alignItems: 'center', borderWidth: 2, borderRadius: 4, padding: 4 },
});
