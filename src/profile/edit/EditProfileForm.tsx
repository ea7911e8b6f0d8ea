/*
 * Lays out the fields of the profile form in their order, without keeping any value itself.
 * Everything is read from the `form` it is given and written back through it, so the owner of the
 * form can validate and submit without asking this component. The member type is the exception in
 * handling: it is answered on another screen, which returns the answer through a callback.
 */
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translate';
import { keyboardNoEmoji } from '@/core/utils/keyboardNoEmoji';
import { navigate } from '@/navigation/NavigationService';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { ChosenValue } from '@/ui/inputs/ChosenValue';
import { Field } from '@/ui/inputs/Field';
import { FieldIcon } from '@/ui/inputs/FieldIcon';
import { InputCustom } from '@/ui/inputs/InputCustom';
import { InputDatePicker } from '@/ui/inputs/InputDatePicker';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

import { AutocompleteInput } from './AutocompleteInput';
import { styles } from './editProfileStyles';
import { GenderEthnicityFields } from './GenderEthnicityFields';
import type { EditProfile } from './useEditProfile';

/**
 * Months count from 0, so this is the first of January 1920, in local time.
 */
const earliestBirthday = new Date(1920, 0, 1);

interface Props extends Pick<EditProfile, 'form' | 'choices'> {
  /** The member came to mend the name. */
  hasBorderDisplayName: boolean;
}

export function EditProfileForm({ form, choices, hasBorderDisplayName }: Props) {
  const color = useColor();
  // The two text inputs get their wiring from `form.field`. Date, type and place are wired by
  // hand: the value comes from `values` and goes back through `setValue`, under the same key,
  // which must match in both places. An empty answer to the type question is dropped, so that the
  // earlier type stays.
  const { values, errors, setValue } = form;
  return (
    <>
      <InputCustom
        {...form.field('name')}
        label={t('MY_PROFILE.DISPLAY_NAME')}
        placeholder={t('MY_PROFILE.DISPLAY_NAME_PLACEHOLDER')}
        maxLength={45}
        keyboardType={keyboardNoEmoji}
        isWrong={hasBorderDisplayName}
      />
      <TextCustom style={styles.note(color)}>{t('MY_PROFILE.DISPLAY_NAME_INFO')}</TextCustom>
      <InputCustom
        {...form.field('shortBio')}
        label={t('MY_PROFILE.BIO')}
        placeholder={t('MY_PROFILE.BIO_PLACEHOLDER')}
        multiline
      />
      <MemberType userType={values.userType} onChange={(answer) => answer && setValue('userType', answer)} />
      <InputDatePicker
        label={t('MY_PROFILE.BIRTHDAY')}
        placeholder={t('MY_PROFILE.ADD_YOUR_DOB')}
        date={values.dateOfBirth}
        minDate={earliestBirthday}
        onDateChange={(date) => setValue('dateOfBirth', date)}
      />
      <GenderEthnicityFields form={form} choices={choices} />
      <AutocompleteInput
        ref={form.inputRef('location')}
        value={values.location}
        onChange={(place) => setValue('location', place)}
        errorMessage={errors.location || undefined}
      />
    </>
  );
}

/** Opens the question which type of member this is. */
function MemberType({ userType, onChange }: { userType: string; onChange: (answer: string) => void }) {
  const color = useColor();
  const label = t('MY_PROFILE.ACCOUNT_TYPE');
  const arrow = <FieldIcon name="ios-arrow-forward" size={16} color={color.primaryDiagnosisIcon} />;
  // The field is only drawn; the button stretched over it takes the press. It therefore has to
  // name the value too, as in "label: value", or just the label while no type is chosen. It must
  // come after the field to lie on top of it.
  return (
    <View>
      <Field label={label} rightIcon={arrow}>
        <ChosenValue value={userType} placeholder={label} isCovered />
      </Field>
      <ButtonCustom
        aria-label={userType ? `${label}: ${userType}` : label}
        accessibilityHint={t('GLOBAL.NAVIGATE_TO_SCREEN', { s: t('MY_PROFILE.EDIT_ACCOUNT_TYPE') })}
        isHighlightLinks={false}
        onPress={() => navigate('EditAccountType', { userType, onCallBack: onChange })}
        buttonStyle={StyleSheet.absoluteFill}
      />
    </View>
  );
}
