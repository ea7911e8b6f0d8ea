/*
 * Shows a text field with a button below it and passes the entered name to the caller. `useForm`
 * holds the text and its validity, and both the keyboard's done key and the button go through
 * `form.submit`, so the two ways of sending share one path.
 */
import { View } from 'react-native';

import { t } from '@/core/texts/translate';
import { keyboardNoEmoji } from '@/core/utils/keyboardNoEmoji';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { useForm } from '@/ui/hooks/useForm';
import { InputCustom } from '@/ui/inputs/InputCustom';
import { variables } from '@/ui/theme/variables';

interface Props {
  /** Of the button. */
  title: string;
  isLoading: boolean;
  onSubmit: (userFolder: string) => void;
}

/** Names a folder of the notebook. */
export function FolderNameForm({ title, isLoading, onSubmit }: Props) {
  const form = useForm({
    initial: { userFolder: '' },
    // A name of nothing but spaces trims to an empty one and gets the message; a usable name
    // yields false, meaning no error.
    validate: ({ userFolder }) => ({
      userFolder: !userFolder.trim() && t('VALIDATION.REQUIRED', { field: t('MY_NOTEBOOK.FOLDER_NAME') }),
    }),
    // The trim above serves the check alone: the name goes on as the form holds it.
    onSubmit: ({ userFolder }) => onSubmit(userFolder),
  });
  return (
    <View style={{ gap: variables.spacingDefault }}>
      <InputCustom
        {...form.field('userFolder')}
        autoFocus
        aria-label={t('MY_NOTEBOOK.FOLDER_NAME')}
        placeholder={t('MY_NOTEBOOK.DIALOG_UPDATE_HINT_INPUT')}
        maxLength={45}
        autoCapitalize="none"
        keyboardType={keyboardNoEmoji}
        returnKeyType="done"
        onSubmitEditing={form.submit}
      />
      <ButtonCustom secondary title={title} disabled={!form.isValid || isLoading} onPress={form.submit} />
    </View>
  );
}
