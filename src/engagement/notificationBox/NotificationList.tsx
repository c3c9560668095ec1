/*
 * Loads the notifications of one tab page by page and draws each with the component that fits its
 * type. Read status comes from the parent as a function, and a press reports back through
 * `markAsRead` before the link is opened. Spinner, rows and empty text depend on what the query
 * knows so far.
 */
import { LegendList } from '@legendapp/list/react-native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { openLink } from '@/core/links/openLink';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

import { NotificationItem } from './NotificationItem';
import { useNotifications } from './notificationQueries';
import { type Notification, type NotificationTab, NotificationType } from './notificationRecords';
import { SpecialOfferItem } from './SpecialOfferItem';

interface NotificationListProps {
  tab: NotificationTab;
  /** Only the list in front scrolls. */
  isFocused: boolean;
  /**
   * Has to change its identity when the read status changes, as the list takes that as the sign to
   * redraw.
   */
  isRead: (notification: Notification) => boolean;
  markAsRead: (id: string) => void;
}

/** What one tab of the box shows. */
export function NotificationList({ tab, isFocused, isRead, markAsRead }: NotificationListProps) {
  const { t } = useTranslation();
  const {
    data,
    isLoading,
    errorUpdateCount,
    hasNextPage,
    isFetchingNextPage,
    fetchNextPage,
    refetch,
    isRefetching,
  } = useNotifications({ type: tab });
  // Joins the loaded pages in order; a page without items adds nothing, and before the first
  // answer the result is an empty array.
  const notifications = data?.pages.flatMap(({ items }) => items ?? []) ?? [];

  // Marking comes first and does not depend on the link, so a notification without one, or with
  // one that fails to open, still turns read.
  function press({ id, link }: Notification) {
    markAsRead(id);
    if (link) openLink(link).catch(() => undefined);
  }

  // After a failure the list is asked for again, but nobody looks at a spinner for ever.
  if (isLoading && errorUpdateCount === 0) {
    // Shown only until the first success or failure. After a failure the list below appears with
    // neither rows nor the empty text, and still has its refresh handler.
    return (
      <View style={styles.loading}>
        <ActivityIndicator size="large" color={colors.white[60]} />
      </View>
    );
  }
  // Reading changes nothing in `data`, so `extraData` is what tells the list to draw its visible
  // rows again.
  return (
    <LegendList
      data={notifications}
      extraData={isRead}
      keyExtractor={({ id }) => id}
      renderItem={({ item }: { item: Notification }) => {
        // Types without a look of their own fall to `NotificationItem`, so new ones from the
        // server still show.
        const Item = item.type === NotificationType.PROMOTION ? SpecialOfferItem : NotificationItem;
        return <Item notification={item} isRead={isRead(item)} onPress={() => press(item)} />;
      }}
      estimatedItemSize={76}
      scrollEnabled={isFocused}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      onEndReachedThreshold={0.5}
      onEndReached={() => {
        // The end can be reached again while a page is under way; the check prevents a second
        // request for it.
        if (hasNextPage && !isFetchingNextPage) void fetchNextPage();
      }}
      refreshing={isRefetching && !isFetchingNextPage}
      onRefresh={() => void refetch()}
      ListEmptyComponent={
        data && ( // unknown ones are not none
          <View style={styles.empty}>
            <Typography variant="heading2" align="center" color={colors.white[40]}>
              {t('notificationBox.empty')}
            </Typography>
          </View>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, justifyContent: 'center' },
  content: { paddingBottom: 100 },
  empty: { paddingTop: 250 },
});
