/*
 * Draws the gender and the ethnicity picker from one table of two rows, so that both behave alike.
 * The chosen name goes into the form under the row's `field`; when `asksForWords` finds that the
 * choice wants the member's own words, a text input bound to the row's `words` appears beneath.
 * Lists and loading marks come from `choices`, values and setters from `form`.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translate';
import { InputCustom } from '@/ui/inputs/InputCustom';
import { InputPicker } from '@/ui/inputs/InputPicker';
import { variables } from '@/ui/theme/variables';

import { asksForWords } from './profileForm';
import type { EditProfile } from './useEditProfile';

const loading = (
  <ActivityIndicator
    size="small"
    accessibilityLabel={t('GLOBAL.LOADING')}
    style={{ marginEnd: variables.spacingSmall }}
  />
);

/** Two lists to choose from; the choice "Other" asks for words of the member's own. */
export function GenderEthnicityFields({ form, choices }: Pick<EditProfile, 'form' | 'choices'>) {
  // `as const` keeps each name a literal type, so that `form.values[field]` and
  // `form.field(words)` accept it as a key; a plain string would not do.
  const pickers = [
    {
      field: 'gender',
      words: 'otherAnswerGender',
      label: t('MY_PROFILE.GENDER'),
      placeholder: t('MY_PROFILE.ADD_YOUR_GENDER'),
      items: choices.genders,
      isLoading: choices.isLoadingGender,
    },
    {
      field: 'ethnicity',
      words: 'otherEthnicity',
      label: t('MY_PROFILE.ETHNICITY'),
      placeholder: t('MY_PROFILE.ADD_YOUR_ETHNICITY'),
      items: choices.ethnicities,
      isLoading: choices.isLoadingEthnicity,
    },
  ] as const;
  // The name serves as label and value alike, so the form holds a name and no id; `toProfileForm`
  // finds the id again by that name when saving.
  return pickers.map(({ field, words, label, placeholder, items, isLoading }) => (
    <View key={field} style={styles.pair}>
      <InputPicker
        label={label}
        placeholder={placeholder}
        items={items.map(({ name }) => ({ label: name, value: name }))}
        value={form.values[field]}
        onChangeValuePicker={(chosen) => form.setValue(field, chosen)}
        {...(isLoading && { rightIcon: loading })}
      />
      {asksForWords(items, form.values[field]) && (
        <InputCustom {...form.field(words)} aria-label={t('GLOBAL.OTHER')} maxLength={200} autoCapitalize="none" />
      )}
    </View>
  ));
}

const styles = StyleSheet.create({ pair: { gap: variables.spacingExSmall } });
