/*
 * Offers places from the server while the member types a location. The parent owns the value; this
 * component keeps only whether the list is open. Typing reports the bare text upwards, opens the
 * list and starts a search, while a press on a suggestion reports the whole place and closes the
 * list.
 */
import { type Ref, useState } from 'react';
import { Platform, ScrollView, StyleSheet, type TextInput, View } from 'react-native';

import { t } from '@/core/texts/translate';
import { keyboardNoEmoji } from '@/core/utils/keyboardNoEmoji';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { Icon } from '@/ui/icons/Icon';
import { InputCustom } from '@/ui/inputs/InputCustom';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { moderateScale, variables } from '@/ui/theme/variables';

import type { PlaceSuggestion } from '../member/myProfileTypes';
import { useLocationSearch } from './useLocationSearch';

interface Props {
  ref?: Ref<TextInput>;
  value: Partial<PlaceSuggestion>;
  onChange: (place: Partial<PlaceSuggestion>) => void;
  errorMessage?: string;
}

/** A field for a place: it is typed, and then chosen from what the server has found. */
export function AutocompleteInput({ ref, value, onChange, errorMessage }: Props) {
  const color = useColor();
  const [isOpen, setOpen] = useState(false);
  const { places, search } = useLocationSearch(onChange);
  // An open list still stays hidden while the field is empty or nothing was found, so results of
  // an earlier search do not show under an emptied field.
  const isShown = isOpen && !!value.name && places.length > 0;

  const type = (name: string) => {
    // Typed text is not yet a chosen place, so the id of an earlier choice must go: it becomes
    // undefined beside a name, and an empty string when the field was cleared. Keeping it would
    // pair the new text with the old place.
    onChange({ name, id: name ? undefined : '' });
    setOpen(true);
    search(name);
  };
  const choose = (place: PlaceSuggestion) => {
    // Passes on name and id together, and starts no search for the chosen name.
    onChange(place);
    setOpen(false);
  };

  // Hides the list without touching the text; the next typed character opens it again.
  const close = (
    <ButtonCustom aria-label={t('GLOBAL.CLOSE')} onPress={() => setOpen(false)} buttonStyle={styles.close}>
      <Icon name="md-close" size={20} color={color.contactLabel} />
    </ButtonCustom>
  );
  // The list lets its children handle taps while the keyboard is up; otherwise the first tap on a
  // place would only close the keyboard.
  return (
    <View style={styles.container}>
      {isShown && (
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          style={[styles.list, { backgroundColor: color.backgroundLayout, borderColor: color.grey4 }]}
        >
          {places.map((place) => (
            <ButtonCustom
              key={place.id}
              aria-label={place.name}
              onPress={() => choose(place)}
              buttonStyle={styles.place}
            >
              <TextCustom style={{ color: color.editProfileLabelFL }}>{place.name}</TextCustom>
            </ButtonCustom>
          ))}
        </ScrollView>
      )}
      <InputCustom
        ref={ref}
        label={t('MY_PROFILE.LOCATION_PLACEHOLDER')}
        placeholder={t('MY_PROFILE.LOCATION_PLACEHOLDER')}
        keyboardType={keyboardNoEmoji}
        autoComplete="off"
        value={value.name ?? ''}
        onChangeText={type}
        onFocus={() => setOpen(!isOpen)}
        errorMessage={errorMessage}
        rightIcon={isShown && close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { zIndex: 1 },
  list: {
    maxHeight: moderateScale(150),
    borderWidth: 1,
    borderRadius: 4,
    ...variables.defaultShadow,
    // Android lets nothing be pressed outside the box of its parent, so there the list makes room for itself.
    ...(Platform.OS !== 'android' && { position: 'absolute', bottom: '100%', left: 0, right: 0, zIndex: 1 }),
  },
  place: { minHeight: 44, justifyContent: 'center', paddingHorizontal: variables.spacingDefault },
  close: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', width: 44 },
});
