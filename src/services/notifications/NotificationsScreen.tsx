/*
 * Shows the notifications as a list of keys; each NotificationItem looks up its own record.
 * useNotifications supplies the keys, the loading state and the actions, and this screen decides
 * which of header, empty notice and footer fits that state. Refreshing, loading more and trying
 * again after an error all go back to that hook.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { t } from '@/core/texts/translate';
import { List } from '@/platform/List';
import { ButtonCustom } from '@/ui/buttons/ButtonCustom';
import { EmptyList } from '@/ui/layout/EmptyList';
import { ListFooter } from '@/ui/layout/ListFooter';
import { useHighlightLinks } from '@/ui/theme/accessibilitySetting';
import { useColor } from '@/ui/theme/useColor';

import { NotificationItem } from './NotificationItem';
import { styles } from './notificationsStyles';
import { useNotifications } from './useNotifications';

export default function NotificationsScreen() {
  const color = useColor();
  // markAllRead can be missing; plain space then takes the place of the button.
  const { markAllRead, ...page } = useNotifications();
  const list = useRef<List<string>>(null);
  const goToTop = () => list.current?.scrollToOffset({ offset: 0 });

  // The empty notice waits until loading has ended without an error, or it would claim that there
  // is nothing while the answer is still open. The footer gives way during a refresh, which has
  // its own indicator. The way back to the top is offered from six entries on.
  return (
    <View style={styles.screen(color)}>
      <List
        ref={list}
        data={page.data}
        keyExtractor={(key) => key}
        renderItem={({ item }) => <NotificationItem notificationKey={item} />}
        contentContainerStyle={styles.list}
        refreshing={page.isRefreshing}
        onRefresh={page.refresh}
        ListHeaderComponent={markAllRead ? <MarkAllRead onPress={markAllRead} /> : <View style={styles.space} />}
        ListEmptyComponent={
          page.loading || page.error ? null : <EmptyList icon="bell" title={t('NOTIFICATIONS.NO_ITEM')} />
        }
        ListFooterComponent={
          page.isRefreshing ? null : (
            <ListFooter
              isLoading={page.loading}
              error={page.error && t('ERROR.LOADING_FAIL')}
              linkColor={color.notificationsButtonText}
              onRefresh={page.refresh}
              onLoadMore={page.canLoadMore ? page.loadMore : undefined}
              onGoToTop={page.data.length > 5 ? goToTop : undefined}
            />
          )
        }
      />
    </View>
  );
}

function MarkAllRead({ onPress }: { onPress: () => void }) {
  const color = useColor();
  const isHighlightLinks = useHighlightLinks('DATA_ACTION_LINK');
  return (
    <ButtonCustom
      clear
      title={t('NOTIFICATIONS.MARK_ALL_READ')}
      isHighlightLinks={isHighlightLinks}
      onPress={onPress}
      buttonStyle={styles.markAll}
      titleStyle={styles.markAllText(color)}
    />
  );
}
