/*
 * Shows the form in which a member picks a folder for an article and writes a note to it. Values,
 * validation, the folder list and the sending live in `useSaveArticle`; the screen binds them to
 * its inputs. A folder can come from the picker or from `NewFolder`, and both set the same form
 * value. The save button stays disabled until the form is valid, and an overlay covers the page
 * while the request runs.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { InputCustom } from '@/ui/inputs/InputCustom';
import { InputPicker } from '@/ui/inputs/InputPicker';
import { ErrorReloadView } from '@/ui/layout/ErrorReloadView';
import { SafeView } from '@/ui/layout/SafeView';
import { SpinnerOverlay } from '@/ui/overlays/SpinnerOverlay';
import { formPage, formTitle } from '@/ui/styles/formPage';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { NewFolder } from './NewFolder';
import { useSaveArticle } from './useSaveArticle';

/**
 * Limits the input and feeds the counter. The input counts the raw text, the counter the trimmed
 * one, as it is sent: ` Ask Theo ` has 8 characters after trimming, which leaves 247.
 */
const maxNote = 255;

export default function SaveArticleScreen({ route: { params } }: ScreenProps<'SaveArticle'>) {
  const color = useColor();
  const { form, note, isLoading, folders, isLoadingFolders, foldersError, loadFolders } = useSaveArticle(params);
  const { folder } = form.values;
  // Folder ids are strings here, because the picker's items carry them as strings; the hook
  // compares them in that form.
  const chooseFolder = (value: string) => form.setValue('folder', value);
  // Sits in the picker while the folders load, so the rest of the form stays usable.
  const spinner = <ActivityIndicator color={color.activityIndicatorColor} style={styles.spinner} />;
  // The error view takes the place of the picker just when there are no folders to show. If a
  // reload fails with folders already in the store, the member can still choose among them.
  return (
    <>
      <SafeView scrollAble scrollViewProps={{ contentContainerStyle: formPage }}>
        <View>
          <TextCustom role="heading" font="fontBold" style={formTitle}>
            {t('MODAL_SAVE_ARTICLE.SELECT_FOLDER')}
          </TextCustom>
          {foldersError && !folders.length ? (
            <ErrorReloadView title={foldersError.message} onRefresh={loadFolders} />
          ) : (
            <>
              <InputPicker
                aria-label={`${t('GLOBAL.PICKER')} ${t('MODAL_SAVE_ARTICLE.SELECT_FOLDER')}`}
                items={folders}
                value={folder}
                placeholder={t('MODAL_SAVE_ARTICLE.SELECT_FOLDER_3DOT')}
                onChangeValuePicker={chooseFolder}
                {...(isLoadingFolders && { rightIcon: spinner })}
              />
              <NewFolder onCreated={chooseFolder} />
            </>
          )}
        </View>
        <View>
          <TextCustom font="fontMedium">{t('MODAL_SAVE_ARTICLE.ENTER_ARTICLE_NOTES')}</TextCustom>
          <InputCustom
            {...note}
            multiline
            aria-label={`${t('GLOBAL.INPUT')} ${t('MODAL_SAVE_ARTICLE.ARTICLE_NOTES')}`}
            maxLength={maxNote}
            inputStyle={styles.note}
          />
          <TextCustom style={[styles.remain, { color: color.saveArticleRemainText }]}>
            {t('GLOBAL.CHAR_REMAIN', { number: maxNote - note.value.trim().length })}
          </TextCustom>
        </View>
        <ButtonCustom
          secondary
          title={t('GLOBAL.SAVE')}
          disabled={!form.isValid}
          delaySubmit={1500}
          onPress={form.submit}
        />
      </SafeView>
      {isLoading && <SpinnerOverlay />}
    </>
  );
}

const styles = StyleSheet.create({
  spinner: { marginEnd: variables.spacingSmall },
  note: { minHeight: 119 },
  remain: { marginTop: 4, fontSize: variables.fontSizeSmall, textAlign: 'right' },
});
