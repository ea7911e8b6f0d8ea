import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { Icon } from '@/ui/icons/Icon';
import { TextCustom } from '@/ui/text/TextCustom';
import { useColor } from '@/ui/theme/useColor';

/** Says that the feed is empty, unless the question for the member type stands there alone. */
export function NoArticle() {
  const color = useColor();
  const { response, accountType } = useAppSelector((state) => state.myProfileReducer);
  if (response.userId && !response.userType && accountType.length) return null;
  return (
    <View style={styles.view}>
      <Icon name="article-fill" size={72} color={color.grey4} />
      <TextCustom style={styles.text}>{t('NEW_FEED.NO_ARTICLE')}</TextCustom>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', gap: 12, paddingVertical: 48 },
  text: { maxWidth: 300, textAlign: 'center' },
});
