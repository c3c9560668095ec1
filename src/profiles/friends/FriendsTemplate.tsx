/*
 * Shows liked characters and liked stories under two tabs, with a search button in the header. The
 * tab starts from the route and is local state afterwards; only the chosen tab's content is
 * mounted. The list of characters goes from placeholders to either an invitation to find someone
 * or a scrolling list, whose header holds the user's own row and the recent additions. A press on
 * a friend opens their screen, and a long press hands the friend to the actions hook, whose
 * overlays are drawn beside the list.
 */
import { LegendList } from '@legendapp/list/react-native';
import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAuthMe } from '@/core/auth/authQueries';
import { useTranslation } from '@/core/i18n/useTranslation';
import { isAwaited } from '@/core/network/isAwaited';
import { resetRouter } from '@/core/navigation/resetRouter';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { NotContent } from '@/design/controls/NotContent';
import { Touchable } from '@/design/controls/Touchable';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { IcSearchOutline24 } from '@/design/icons/search';
import { Tabs } from '@/design/tabs/Tabs';
import { Typography } from '@/design/Typography';
import { SkeletonFriends } from '@/profiles/following/SkeletonFriends';
import type { FavoriteChat } from '@/profiles/UserApi';
import { useUserChatFavorites } from '@/profiles/userQueries';
import { FavoriteStoryTab } from '@/stories/lists/FavoriteStoryTab';

import { AddFriend } from './AddFriend';
import { CharacterItem } from './CharacterItem';
import { isWithin72Hours } from './isWithin72Hours';
import { useFriendsActions } from './useFriendsActions';

/** Whoever has as many friends needs no help in finding more. */
const ENOUGH_FRIENDS = 6;

/** The chats and the stories that the user likes. */
export function FriendsTemplate() {
  const { t } = useTranslation();
  const { tab: firstTab = 'character' } = useLocalSearchParams<{ tab?: string }>();
  // The route's tab is just the initial value: a later change of the parameter doesn't move the
  // selection.
  const [tab, setTab] = useState(firstTab);
  const tabs = [
    { label: t('friends.character'), value: 'character' },
    { label: t('friends.story'), value: 'story' },
  ];

  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <BackButtonHeader title={t('friends.title')} style={styles.title} />
        <Touchable
          accessibilityLabel={t('common.search')}
          onPress={() =>
            router.navigate({ pathname: SCREENS.SEARCH_TAB, params: { entryPoint: 'friends' } })
          }
          style={styles.search}
        >
          <IcSearchOutline24 />
        </Touchable>
      </View>
      <Tabs tabs={tabs} value={tab} onChangeTab={setTab} />
      {tab === 'character' && <FriendList />}
      {tab === 'story' && <FavoriteStoryTab disable={false} />}
    </View>
  );
}

/**
 * Mounted anew each time its tab is chosen, so coming back from the stories also runs the refetch
 * below.
 */
function FriendList() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const query = useUserChatFavorites(100);
  const { hasNextPage, isFetchingNextPage, fetchNextPage, refetch } = query;
  const isLoading = isAwaited(query);
  // Undefined until there is data, which is not the same as an empty list: only a length of
  // exactly 0 brings up the invitation.
  const friends = query.data?.pages.flatMap(({ items }) => items);
  // The menu and its sheets are rendered once for the whole list, not once for each row.
  const { handleLongPress, overlays } = useFriendsActions();

  // Brings cached favourites up to date on mount and joins a request that is already running. The
  // void keeps the promise from being returned, since React would take it for a cleanup function.
  useEffect(() => void refetch({ cancelRefetch: false }), [refetch]);

  // Shared by the recent section and the main list, so a friend added lately appears in both. The
  // key serves the section's map; the list gets its own from keyExtractor.
  const renderFriend = (friend: FavoriteChat) => (
    <CharacterItem
      key={friend.id}
      name={friend.name}
      profileImg={friend.chat_media.profiles[0]?.url}
      onPressItem={() =>
        router.push({ pathname: SCREENS.FRIEND_DETAIL, params: { chatId: friend.id } })
      }
      onLongPressItem={() => handleLongPress(friend)}
    />
  );

  // If loading has ended without data, the list is still drawn, with the own row, no friends and
  // the row for adding some. The recent section is filtered from the pages loaded so far. The
  // footer depends on the loaded count: five friends still get the row for adding more, six don't.
  return (
    <View style={styles.screen}>
      {isLoading && <SkeletonFriends />}
      {friends?.length === 0 && (
        <View style={styles.screen}>
          <NotContent
            title={t('friends.noFriendsYet')}
            content={t('friends.findCharacterYouLike')}
            btnLabel={t('friends.findYourRomance')}
            onPress={() => resetRouter(SCREENS.SEARCH_TAB)}
          />
        </View>
      )}
      {!isLoading && friends?.length !== 0 && (
        <LegendList
          data={friends ?? []}
          keyExtractor={({ id }) => id}
          estimatedItemSize={60}
          renderItem={({ item }: { item: FavoriteChat }) => renderFriend(item)}
          onEndReached={() => {
            // The end can be reached again while a page is on its way, so a running fetch must not
            // be started twice.
            if (hasNextPage && !isFetchingNextPage) void fetchNextPage();
          }}
          ListHeaderComponent={
            <>
              <OwnRow />
              <Section title={t('friends.recentlyAdded')} />
              {friends?.filter((friend) => isWithin72Hours(friend.favorite_at)).map(renderFriend)}
              <Section title={t('friends.friends')} />
            </>
          }
          ListFooterComponent={(friends?.length ?? 0) < ENOUGH_FRIENDS ? <AddFriend /> : null}
          contentContainerStyle={{ paddingBottom: bottom + 16 }}
        />
      )}
      {overlays}
    </View>
  );
}

/**
 * Passes no handlers, so the user's own row can't be pressed. The name is empty until the user is
 * loaded.
 */
function OwnRow() {
  const { data: me } = useAuthMe();
  return <CharacterItem name={me?.nickname ?? ''} profileImg={me?.media?.profile?.url} />;
}

/**
 * Its top border separates it from whatever stands above it in the list's header.
 */
function Section({ title }: { title: string }) {
  return (
    <Typography
      variant="smallCaption"
      role="heading"
      color={colors.white[60]}
      style={styles.section}
    >
      {title}
    </Typography>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  search: { padding: 10, marginEnd: 6 },
  section: {
    marginTop: 8,
    paddingTop: 16,
    paddingBottom: 4,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: colors.white[5],
  },
});
