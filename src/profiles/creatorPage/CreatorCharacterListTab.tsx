/*
 * Shows a creator's chats as a two-column grid that can be sorted by popularity or age. The tab
 * holds the sort key and picks one of two thin components, each of which runs its own query and
 * hands the result to the shared grid. The grid merges the fetched pages with the creator's
 * profile into rows, and a press on a card leads to the chat's detail or edit screen. A press on a
 * sort button goes back up to the tab's state, from where the new key reaches the query.
 */
import { router, useIsFocused } from 'expo-router';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useGetUserChats } from '@/chat/chatQueries';
import { type Chat, isUnpublished } from '@/chat/chatRecords';
import { SCREENS } from '@/core/navigation/screens';
import type { CursorPageV2 } from '@/core/records';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { SortKeyBtns } from '@/design/tabs/SortKeyBtns';
import { Typography } from '@/design/Typography';
import { SearchItemPoster } from '@/discovery/cards/SearchItemPoster';
import { SearchLoading } from '@/discovery/cards/SearchLoading';
import { useCreatorChats } from '@/profiles/creators/creatorQueries';
import type { CreatorProfileItem } from '@/profiles/creators/creatorRecords';

import { AnimatedScrollList, type ListPages } from './AnimatedScrollList';
import { chatRows } from './chatRows';
import { CreatorNotContent } from './CreatorNotContent';
import type { TabScroll } from './useCreatorCollapseHeader';

/**
 * Each key is an ordered list of fields with a direction. Two chats with 50 messages each fall
 * back to created_at, and if that is equal too, to id, so the order does not depend on chance. The
 * same strings are the values of the sort buttons, which is how the selected one is found.
 */
const CreatorChatSortKey = {
  top: 'conversation_message_count:desc,created_at:desc,id:desc',
  newest: 'created_at:desc,id:desc',
} as const;

interface CreatorCharacterListTabProps {
  handle: string;
  creatorProfile?: CreatorProfileItem;
  isCreator: boolean;
  scroll: TabScroll;
  onPressMore: (chat: Chat) => void;
}

/** The creator's chats: the user's own in any state, of others what is published. */
export function CreatorCharacterListTab(props: CreatorCharacterListTabProps) {
  // Kept above the choice of list, so the sort survives when isCreator changes and one list
  // replaces the other.
  const [sort, setSort] = useState<string>(CreatorChatSortKey.top);
  // Choosing a component instead of a hook keeps the order of hooks fixed and runs only the query
  // that is needed. When isCreator changes, the old list unmounts and the new one starts afresh.
  const List = props.isCreator ? OwnChats : PublicChats;
  return <List {...props} sort={sort} onSort={setSort} />;
}

interface SortedListProps extends CreatorCharacterListTabProps {
  sort: string;
  onSort: (sort: string) => void;
}

function OwnChats(props: SortedListProps) {
  // Takes no handle: whose chats these are is not decided by the props.
  const query = useGetUserChats({ sort: props.sort });
  return <ChatGrid {...props} pages={query} loaded={query.data?.pages} />;
}

function PublicChats(props: SortedListProps) {
  const query = useCreatorChats({ handle: props.handle, sort: props.sort });
  return <ChatGrid {...props} pages={query} loaded={query.data?.pages} />;
}

interface ChatGridProps extends SortedListProps {
  /**
   * The whole query, for the list's paging. The fetched pages come separately as loaded, because
   * the two queries are typed apart from the rows the grid builds; loaded is undefined until there
   * is data.
   */
  pages: ListPages;
  loaded?: CursorPageV2<Chat>[];
}

/**
 * Only an unpublished chat on the user's own page opens the edit screen; a published one of their
 * own, and any chat on another's page, opens the detail screen. The from parameter names the page
 * the user came from.
 */
function openChat(chat: Chat, isCreator: boolean) {
  router.push({
    pathname: isCreator && isUnpublished(chat) ? SCREENS.EDIT_WORLD_DETAIL : SCREENS.WORLD_DETAIL,
    params: { chatId: chat.id, from: isCreator ? SCREENS.MY : SCREENS.CREATOR_DETAIL },
  });
}

function ChatGrid(props: ChatGridProps) {
  const { isCreator, creatorProfile, pages, loaded, scroll, sort, onSort, onPressMore } = props;
  const { t } = useTranslation();
  // Also passed as extraData, because it changes what renderItem draws while chats stays the same
  // array.
  const isInView = useIsFocused();
  // Gives the same array until the pages or the profile change, so a change of focus or of sort
  // label does not rebuild the rows.
  const chats = useMemo(() => chatRows(loaded, creatorProfile), [loaded, creatorProfile]);

  return (
    <AnimatedScrollList
      data={chats}
      numColumns={2}
      pages={pages}
      scroll={scroll}
      extraData={isInView}
      contentStyle={styles.list}
      header={
        <View style={styles.sorting}>
          <SortKeyBtns
            keys={[
              { label: t('character.creator.top'), value: CreatorChatSortKey.top },
              { label: t('character.creator.new'), value: CreatorChatSortKey.newest },
            ]}
            selectedKey={sort}
            onPress={onSort}
            containerStyle={styles.keys}
          />
          <Typography variant="caption" color={colors.white[40]}>
            {`${creatorProfile?.statistics?.chat_count ?? ''} Chat`}
          </Typography>
        </View>
      }
      loading={
        <View style={styles.loading}>
          <SearchLoading itemCount={2} aspectRatio={5 / 6} containerStyle={styles.skeleton} />
        </View>
      }
      more={<SearchLoading itemCount={1} aspectRatio={5 / 6} containerStyle={styles.skeleton} />}
      empty={
        isCreator ? (
          <CreatorNotContent />
        ) : (
          <Typography
            variant="heading2"
            align="center"
            color={colors.white[40]}
            style={styles.empty}
          >
            {t('character.creator.noChatCreated')}
          </Typography>
        )
      }
      renderItem={({ item, index }) => (
        <SearchItemPoster
          data={item}
          index={index}
          isViewable={isInView}
          screen={isCreator ? SCREENS.MY : SCREENS.CREATOR_DETAIL}
          propsHandlePress={(chat) => openChat(chat, isCreator)}
          setIsModal={onPressMore}
          style={styles.card}
        />
      )}
    />
  );
}

/**
 * The 12 of the list and the 4 of the sorting row, the loading block and the cards add up to 16 at
 * the sides. Two neighbouring cards get 4 each, which makes a gap of 8.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: 12 },
  sorting: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 4,
  },
  keys: { paddingVertical: 12 },
  loading: { paddingTop: 10, paddingHorizontal: 4 },
  skeleton: { paddingHorizontal: 0 },
  empty: { paddingTop: 80 },
  card: { paddingHorizontal: 4, paddingBottom: 20 },
});
