/*
 * Shows the comments on an article as a list, with a button for adding one at the top and a footer
 * for loading more, trying again and returning to the top. The records and all that is done with
 * them come from useCommentList; the screen itself only keeps the measured height of the content.
 */
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { t } from '@/core/texts/translate';
import { navigate } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/routes';
import { List } from '@/platform/List';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { maxTextWidth } from '@/ui/html/useTextWidth';
import { ListFooter } from '@/ui/layout/ListFooter';
import { SafeView } from '@/ui/layout/SafeView';
import { SpinnerOverlay } from '@/ui/overlays/SpinnerOverlay';
import { variables } from '@/ui/theme/variables';

import type { CommunityActivity } from '../records/articleTypes';
import { CommentItem } from './CommentItem';
import { useCommentList } from './useCommentList';

export default function CommentArticleListScreen({ route: { params } }: ScreenProps<'CommentArticleList'>) {
  const { articleId, eventLabel } = params;
  // Follows the window when it is turned or resized, so the limit for the way back to the top
  // moves with it.
  const window = useWindowDimensions();
  const list = useRef<List<CommunityActivity>>(null);
  // Zero until the list has measured its content, which keeps the way to the top hidden at first.
  const [height, setHeight] = useState(0);
  const { reactions, isLoading, isDeleting, error, refresh, loadMore, openMenu } = useCommentList(params);

  // Held back only while the list is empty and still loading. Once loading ends without comments,
  // or with an error, the button is there.
  const add = (
    <ButtonCustom
      clear
      title={t('COMMENT_ARTICLE.ADD_A_COMMENT')}
      font="fontMedium"
      accessibilityHint={t('COMMENT_ARTICLE.ACCESS_NAV_COMMENT_ARTICLE')}
      onPress={() => navigate('CommentArticle', { articleId, eventLabel, isReloadListComment: true })}
    />
  );
  const goToTop = () => list.current?.scrollToOffset({ offset: 0 });
  // The footer offers the way to the top when the content is higher than one and a half windows:
  // in a window of 800 that is above 1200. The spinner is laid beside the list, not in place of
  // it, so the list keeps its position during a deletion.
  return (
    <>
      <SafeView>
        <List
          ref={list}
          data={reactions}
          keyExtractor={({ communityId }) => String(communityId)}
          renderItem={({ item }) => <CommentItem item={item} onPressMenu={() => openMenu(item)} />}
          onContentSizeChange={(_, contentHeight) => setHeight(contentHeight)}
          contentContainerStyle={styles.list}
          ListHeaderComponent={reactions.length > 0 || !isLoading ? add : null}
          ListFooterComponent={
            <ListFooter
              isLoading={isLoading}
              error={error}
              onRefresh={refresh}
              onLoadMore={loadMore}
              onGoToTop={height > 1.5 * window.height ? goToTop : undefined}
            />
          }
        />
      </SafeView>
      {isDeleting && <SpinnerOverlay />}
    </>
  );
}

/**
 * Fills a narrow screen, and on a wide one stays in the middle at the width of readable text.
 */
const styles = StyleSheet.create({
  list: {
    width: '100%',
    maxWidth: maxTextWidth,
    alignSelf: 'center',
    paddingHorizontal: variables.spacingDefault,
    paddingVertical: variables.spacingSmall,
  },
});
