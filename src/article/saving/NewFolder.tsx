/*
 * Shows a button that opens a dialog for naming a new notebook folder, and sends the name to be
 * created. Whether the dialog is open is local state, while the request hook supplies the loading
 * flag for the form. After success the dialog closes and the parent learns of the folder through
 * `onCreated`, so it can select it at once.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/translate';
import { FolderNameForm } from '@/library/notebook/FolderNameForm';
import { myNotebookCreate } from '@/library/notebook/myNotebookActions';
import { useRequest } from '@/navigation/useRequest';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { Icon } from '@/ui/icons/Icon';
import { FormModal } from '@/ui/modals/FormModal';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

/** Makes a folder on the way to saving something in it. */
export function NewFolder({ onCreated }: { onCreated: (folder: string) => void }) {
  const color = useColor();
  const { isLoading, send } = useRequest();
  const [isOpen, setOpen] = useState(false);
  const title = t('MY_NOTEBOOK.CREATED_NEW_FOLDER');

  // The dialog closes in the success callback and not on submit, so a refused request leaves it
  // open for another try. The first element of the answer is what the parent receives as its
  // chosen folder.
  const create = (userFolder: string) =>
    send(myNotebookCreate, { userFolder, userNoteBookFolderId: null }, ([folder = '']) => {
      setOpen(false);
      onCreated(folder);
    });
  return (
    <>
      <ButtonCustom aria-label={title} onPress={() => setOpen(true)} buttonStyle={styles.button}>
        <Icon name="md-add-circle" color={color.iconColor} />
        <TextCustom font="fontMedium" style={{ color: color.textLoadMore }}>
          {title}
        </TextCustom>
      </ButtonCustom>
      <FormModal
        isShowModal={isOpen}
        title={title}
        textBody={t('MY_NOTEBOOK.DES_DIALOG_INPUT_UPDATE')}
        contentForm={
          <FolderNameForm title={t('MY_NOTEBOOK.DIALOG_INPUT_CREATE_SUBMIT')} isLoading={isLoading} onSubmit={create} />
        }
        onCancel={() => setOpen(false)}
      />
    </>
  );
}

/**
 * `alignSelf` keeps the button as wide as its content instead of stretching it across the form.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8, minHeight: 44 },
});
