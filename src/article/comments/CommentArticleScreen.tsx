/*
 * Page on which a member writes a new comment on an article. useCommentArticle supplies the form
 * and the sending, and CommentForm draws the field and the button, so this component only chooses
 * the words and the tracking names. The route params feed both sides: the hook reads where to go
 * after posting, while the button's event carries their eventLabel.
 */
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translate';
import type { ScreenProps } from '@/navigation/routes';
import { UserAvatar } from '@/profile/member/UserAvatar';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import { screensName } from '@/services/tracking/screensName';
import { SafeView } from '@/ui/layout/SafeView';
import { SpinnerOverlay } from '@/ui/overlays/SpinnerOverlay';
import { formPage } from '@/ui/styles/formPage';
import { TextCustom } from '@/ui/text/TextCustom';
import { variables } from '@/ui/theme/variables';

import { CommentForm } from './CommentForm';
import { useCommentArticle } from './useCommentArticle';

export default function CommentArticleScreen({ route: { params } }: ScreenProps<'CommentArticle'>) {
  // The spinner lies beside the form and does not replace it, so the field stays mounted with its
  // words while the request runs.
  const { form, isLoading } = useCommentArticle(params);
  // One flag picks both the action and the category, so the two cannot disagree. Any page other
  // than NewFeed, also a missing one, is counted under Article.
  const isFromFeed = params.page === screensName.NewFeed;
  return (
    <>
      <SafeView scrollAble scrollViewProps={{ contentContainerStyle: formPage }}>
        <View style={styles.head}>
          <UserAvatar disableOnPress />
          <TextCustom role="heading" font="fontMedium" allowFontScaling={false} style={styles.title}>
            {t('COMMENT_ARTICLE.COMMENT')}
          </TextCustom>
        </View>
        <CommentForm
          form={form}
          label={t('COMMENT_ARTICLE.WRITE_YOUR_COMMENT')}
          placeholder={t('COMMENT_ARTICLE.WRITE_YOUR_COMMENT')}
          title={t('COMMENT_ARTICLE.POST_COMMENT')}
          icon="ios-chatboxes"
          eventAction={isFromFeed ? eventsAction.NewsFeed.comment : eventsAction.Article.article_comment}
          eventCategory={isFromFeed ? actionCategory.NewsFeed.comment : actionCategory.Article.article_comment}
          eventParam={{ eventLabel: params.eventLabel }}
        />
      </SafeView>
      {isLoading && <SpinnerOverlay />}
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: variables.spacingSmall },
  title: { fontSize: variables.fontSizeNormal + 8 },
});
