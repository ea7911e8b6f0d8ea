import { useAppSelector } from '@/core/store/hooks';
import { t } from '@/core/texts/translate';
import { EmptyList } from '@/ui/layout/EmptyList';

/** Says that the feed is empty, unless the question for the member type stands there alone. */
export function NoArticle() {
  const { response, accountType } = useAppSelector((state) => state.myProfileReducer);
  if (response.userId && !response.userType && accountType.length) return null;
  return <EmptyList icon="article-fill" title={t('NEW_FEED.NO_ARTICLE')} />;
}
