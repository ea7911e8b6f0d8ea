import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translate';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { useColor } from '@/ui/theme/useColor';
import { variables } from '@/ui/theme/variables';

import { ErrorReloadView } from './ErrorReloadView';

interface Props {
  isLoading: boolean;
  /** What went wrong with the last page. */
  error?: string;
  onRefresh: () => void;
  /** Left out on the last page. */
  onLoadMore?: () => void;
  /** Left out as long as the list is short. */
  onGoToTop?: () => void;
  /** Of the links, where the screen has its own. */
  linkColor?: string;
}

/** Stands under a list that comes page by page. */
export function ListFooter({ isLoading, error, onRefresh, onLoadMore, onGoToTop, linkColor }: Props) {
  const color = useColor();
  if (isLoading)
    return (
      <ActivityIndicator color={color.activityIndicatorColor} aria-label={t('GLOBAL.LOADING')} style={styles.spinner} />
    );
  if (error) return <ErrorReloadView title={error} onRefresh={onRefresh} />;

  const link = (title: string, onPress: () => void) => (
    <ButtonCustom
      clear
      title={title}
      onPress={onPress}
      titleStyle={[styles.link, { color: linkColor ?? color.textLoadMore }]}
    />
  );
  return (
    <View style={styles.footer}>
      <View>{onLoadMore && link(t('GLOBAL.LOAD_MORE_COMMENTS'), onLoadMore)}</View>
      {onGoToTop && link(t('GLOBAL.GO_TO_TOP'), onGoToTop)}
    </View>
  );
}

const styles = StyleSheet.create({
  spinner: { padding: variables.spacingDefault },
  footer: { flexDirection: 'row', justifyContent: 'space-between' },
  link: { fontSize: variables.fontSizeNormal },
});
