import { ActivityIndicator, StyleSheet } from 'react-native';

import { t } from '@/core/texts/translate';
import { useNav } from '@/navigation/useNav';
import { useRequest } from '@/navigation/useRequest';
import { showDialog } from '@/platform/dialog';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { useForm } from '@/ui/hooks/useForm';
import { InputCustom } from '@/ui/inputs/InputCustom';
import { SafeView } from '@/ui/layout/SafeView';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { reportBugRequest } from './reportBugActions';

/** The text stays in the field until it has arrived. */
const useReportBug = () => {
  const { goBack } = useNav();
  const { isLoading, send } = useRequest();
  const thank = () => showDialog('', t('REPORT_BUG.THANK_YOU_HELPING'), [{ text: t('GLOBAL.OK'), onPress: goBack }]);
  const form = useForm({
    initial: { content: '' },
    validate: ({ content }) => ({
      content: !content && t('VALIDATION.REQUIRED', { field: t('REPORT_BUG.DESCRIPTION') }),
    }),
    onSubmit: (report) => {
      if (!isLoading) send(reportBugRequest, report, thank, ({ message }) => showDialog('', message));
    },
  });
  return { form, isLoading };
};

export default function ReportBugScreen() {
  const color = useColor();
  const { form, isLoading } = useReportBug();
  return (
    <SafeView scrollAble scrollViewProps={{ contentContainerStyle: styles.page }}>
      <InputCustom
        {...form.field('content')}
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
        onPress={form.submit}
        titleStyle={[styles.send, !isLoading && { color: color.editCommentArticleTextBtn }]}
        buttonStyle={[styles.button, !isLoading && { backgroundColor: color.editCommentArticleBtn }]}
      />
      {isLoading && <ActivityIndicator aria-label={t('GLOBAL.LOADING')} color={color.activityIndicatorColor} />}
    </SafeView>
  );
}

const styles = StyleSheet.create({
  page: { gap: 15, padding: 15 },
  input: { minHeight: 200 },
  send: { fontSize: variables.fontSizeNormal + 4 },
  button: { borderRadius: variables.borderRadius },
});
