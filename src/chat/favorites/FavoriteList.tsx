/*
 * Loads the creators who liked a chat page by page and shows them under a title, with skeleton
 * rows until the first answer. The height is computed from the number of rows instead of being
 * measured, so title, row and footer must keep the heights used in the sum.
 */
import { LegendList } from '@legendapp/list/react-native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useGetFavoriteChatCreators } from '@/chat/chatQueries';
import { useTranslation } from '@/core/i18n/useTranslation';
import { isAwaited } from '@/core/network/isAwaited';
import { colors } from '@/design/colors';
import { Skeleton } from '@/design/images/Skeleton';
import { Typography } from '@/design/Typography';
import type { CreatorListItem } from '@/profiles/creators/creatorRecords';

import { FavoriteCreatorItem, LIKER_HEIGHT } from './FavoriteCreatorItem';

const TITLE_HEIGHT = 48;
const placeholders = [0, 1, 2, 3, 4];

/** Who liked a chat: the body of a sheet that is as tall as its rows, up to a limit. */
export function FavoriteList({ chatId }: { chatId: string }) {
  const { t } = useTranslation();
  const { height: windowHeight } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const query = useGetFavoriteChatCreators({ chat_id: chatId });
  const { data, hasNextPage, isFetchingNextPage, fetchNextPage } = query;
  const isLoading = isAwaited(query);

  // Joins the loaded pages into one array, empty before there is data. Row keys add the index, so
  // that an id found twice still gives two different keys.
  const creators = data?.pages.flatMap(({ items }) => items) ?? [];
  // Without a bottom inset, 16 keeps the last row off the edge.
  const footer = bottom || 16;
  const rows = isLoading ? placeholders.length : creators.length;
  // With 3 creators and an inset of 34 this is 48 + 192 + 34 = 274. With 20 it would be 1362, so a
  // window 800 high limits it to 560 and the list scrolls.
  const height = Math.min(TITLE_HEIGHT + rows * LIKER_HEIGHT + footer, windowHeight * 0.7);

  return (
    <View style={{ height }}>
      <View style={styles.title}>
        <Typography variant="body1" role="heading">
          {t('character.comments.likes')}
        </Typography>
      </View>
      {isLoading ? (
        placeholders.map((index) => <LikerSkeleton key={index} />)
      ) : (
        <LegendList
          data={creators}
          keyExtractor={({ id }, index) => `${id}-${index}`}
          renderItem={({ item }: { item: CreatorListItem }) => <FavoriteCreatorItem item={item} />}
          getFixedItemSize={() => LIKER_HEIGHT}
          estimatedItemSize={LIKER_HEIGHT}
          ListFooterComponent={<View style={{ height: footer }} />}
          onEndReached={() => {
            // The end can be reached again while a page is still loading; the check avoids asking
            // twice.
            if (hasNextPage && !isFetchingNextPage) void fetchNextPage();
          }}
        />
      )}
    </View>
  );
}

/**
 * Repeats the row's height, gaps and picture size, so that nothing shifts when the creators
 * replace it.
 */
function LikerSkeleton() {
  return (
    <View style={styles.placeholder}>
      <Skeleton width={48} height={48} borderRadius={24} />
      <View style={styles.placeholderNames}>
        <Skeleton width={100} height={14} borderRadius={4} />
        <Skeleton width={60} height={12} borderRadius={4} />
      </View>
      <Skeleton width={74} height={34} borderRadius={17} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    height: TITLE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors.white[10],
  },
  placeholder: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: LIKER_HEIGHT,
    paddingHorizontal: 16,
  },
  placeholderNames: { flex: 1, gap: 6 },
});
