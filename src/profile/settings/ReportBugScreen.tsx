/*
 * Lets the member describe a problem and sends it. The text is kept as a draft while it is
 * written, and the hook below joins that draft to the form, the request and the dialogs. The
 * screen itself draws the field, the button and the loading sign.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';

import { useDraft } from '@/core/session/drafts';
import { t } from '@/core/texts/translate';
import { useNav } from '@/navigation/useNav';
import { useRequest } from '@/navigation/useRequest';
import { showDialog } from '@/platform/dialog';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { useForm } from '@/ui/hooks/useForm';
import { InputCustom } from '@/ui/inputs/InputCustom';
import { SafeView } from '@/ui/layout/SafeView';
import { formPage } from '@/ui/styles/formPage';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { reportBugRequest } from './reportBugActions';

const useReportBug = () => {
  const { goBack } = useNav();
  const { isLoading, send } = useRequest();
  const { draft = '', keep, forget } = useDraft('problem');
  // Runs after a successful send. The draft is dropped here and nowhere else, so a failed send
  // leaves the text for another try. The screen closes when OK is pressed.
  const thank = () => {
    forget();
    showDialog('', t('REPORT_BUG.THANK_YOU_HELPING'), [{ text: t('GLOBAL.OK'), onPress: goBack }]);
  };
  const form = useForm({
    initial: { content: draft },
    // `content` is `false` when there is text, which counts as no error.
    validate: ({ content }) => ({
      content: !content && t('VALIDATION.REQUIRED', { field: t('REPORT_BUG.DESCRIPTION') }),
    }),
    onSubmit: (report) => {
      // A submit while a report is on its way is ignored, so it isn't sent twice. A failure shows
      // its message and the member stays on the screen.
      if (!isLoading) send(reportBugRequest, report, thank, ({ message }) => showDialog('', message));
    },
  });
  // `keep` wraps the field so that what is typed also goes into the draft.
  return { content: keep(form.field('content')), submit: form.submit, isLoading };
};

export default function ReportBugScreen() {
  const color = useColor();
  const { content, submit, isLoading } = useReportBug();
  return (
    <SafeView scrollAble scrollViewProps={{ contentContainerStyle: formPage }}>
      <InputCustom
        {...content}
        aria-label={t('REPORT_BUG.DESCRIPTION')}
        placeholder={t('REPORT_BUG.TYPE_YOUR_ISSUE_HERE')}
        multiline
        inputStyle={styles.input}
      />
      <ButtonCustom
        title={t('GLOBAL.SEND')}
        font="fontMedium"
        disabled={isLoading}
        delaySubmit={1000}
        onPress={submit}
        titleStyle={[styles.send, !isLoading && { color: color.editCommentArticleTextBtn }]}
        buttonStyle={[styles.button, !isLoading && { backgroundColor: color.editCommentArticleBtn }]}
      />
      {isLoading && <ActivityIndicator aria-label={t('GLOBAL.LOADING')} color={color.activityIndicatorColor} />}
    </SafeView>
  );
}

/**
 * It may stand below the component, which reads it when it renders and not while the module loads.
 */
const styles = StyleSheet.create({
  input: { minHeight: 200 },
  send: { fontSize: variables.fontSizeNormal + 4 },
  button: { borderRadius: variables.borderRadius },
});
