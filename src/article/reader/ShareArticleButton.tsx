/*
 * Opens the share screen for an article known only by its id. The entry comes from the store, so
 * the button appears once the article is there, and its icon changes colour when isMyShare does.
 */
import { useAppSelector } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { navigate } from '@/navigation/NavigationService';
import { actionCategory } from '@/services/tracking/actionCategory';
import { eventsAction } from '@/services/tracking/eventsAction';
import { TrackedButton } from '@/ui/buttons/ButtonCustom';
import { Icon } from '@/ui/icons/Icon';
import { useColor } from '@/ui/theme/useColor';

import { urlSocialShare } from './articleAddress';

/** In the header of an article. */
export function ShareArticleButton({ articleId }: { articleId: number }) {
  const color = useColor();
  const article = useAppSelector((state) => state.entities.articles[articleId]);
  // Before the article is loaded there is no title or slug to share. The check follows the hooks,
  // so their order stays the same when the entry arrives.
  if (!article) return null;
  const eventLabel = article.article.title;
  return (
    <TrackedButton
      aria-label={t('MODAL_SHARE.TITLE')}
      eventAction={eventsAction.Article.share}
      eventCategory={actionCategory.Article.share}
      eventParam={{ eventLabel }}
      onPress={() =>
        navigate('ShareArticle', { url: urlSocialShare(article), article, isReloadListComment: true, eventLabel })
      }
      buttonStyle={{ padding: 14 }}
    >
      <Icon
        type="material-community"
        name="share"
        size={22}
        color={article.isMyShare ? color.cardArticleIconActiveColor : color.articleHeaderIcon}
      />
    </TrackedButton>
  );
}
