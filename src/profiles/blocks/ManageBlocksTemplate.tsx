/*
 * Shows blocked chats and blocked creators under two tabs, and lets each row be unblocked or
 * reported. Both queries are set up whichever tab is open; the tab decides which list is drawn.
 * The more button of a row stores that row as the selection and opens the menu, and both unblock
 * and the report sheet read the selection. It stays set after the menu closes, because the report
 * sheet still needs it.
 */
import { LegendList } from '@legendapp/list/react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useBlockChat } from '@/chat/chatQueries';
import type { Chat } from '@/chat/chatRecords';
import { ReportBottomSheet } from '@/comments/moderation/ReportBottomSheet';
import { ReportCreatorBottomSheet } from '@/comments/moderation/ReportCreatorBottomSheet';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { type FirstAnswer, isAwaited } from '@/core/network/isAwaited';
import { colors } from '@/design/colors';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { IcInfoOutline24 } from '@/design/icons/info';
import { IcRevertOutline24 } from '@/design/icons/revert';
import { DrawerBox } from '@/design/modals/DrawerBox';
import { useModal } from '@/design/modals/useModal';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { Tabs } from '@/design/tabs/Tabs';
import { usePostCreatorBlock } from '@/profiles/creators/creatorQueries';
import type { CreatorListItem } from '@/profiles/creators/creatorRecords';
import { SkeletonFriends } from '@/profiles/following/SkeletonFriends';
import { CharacterItem } from '@/profiles/friends/CharacterItem';
import { useUserBlockedCreators, useUserChatBlocks } from '@/profiles/userQueries';

/**
 * The added E5 is the opacity, 229 of 255 or about 90 percent. It needs a colour written as six
 * hex digits before it.
 */
const WARNING = `${colors.additional.negativeNoti}E5`;

/**
 * Holds one of the two; which field is present tells the kind, and that check also narrows the
 * type.
 */
type Selection = { chat: Chat } | { creator: CreatorListItem };

/** What the user has blocked, each with a way back. */
export function ManageBlocksTemplate() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const [tab, setTab] = useState('chats');
  // Undefined until a menu is first opened, so no report sheet is rendered before that.
  const [selected, setSelected] = useState<Selection>();
  const chats = useUserChatBlocks();
  const creators = useUserBlockedCreators();
  const { mutate: blockChat } = useBlockChat();
  const { mutate: blockCreator } = usePostCreatorBlock();
  const report = useBottomSheetV2({ isHandle: true });
  // The bottom inset is added to the menu's own padding, which keeps its last entry clear of the
  // system's bar.
  const menu = useModal({
    style: styles.menuLayer,
    childrenStyle: [styles.menu, { paddingBottom: bottom + 16 }],
  });

  function openMenu(selection: Selection) {
    setSelected(selection);
    menu.setIsModal(true);
  }
  // Closes the menu at once, without waiting for the server. A chat is named by its id but a
  // creator by the handle, and block: false is what turns the blocking call into its reverse.
  function unblock() {
    menu.setIsModal(false);
    if (!selected) return;
    if ('chat' in selected) blockChat({ chatId: selected.chat.id, body: { block: false } });
    else blockCreator({ handle: selected.creator.handle, body: { block: false } });
  }
  const type = t(tab === 'chats' ? 'blocks.chats' : 'blocks.creators');

  return (
    <View style={styles.screen}>
      <BackButtonHeader title={t('settings.manageBlocks')} />
      <Tabs
        tabs={[
          { value: 'chats', label: t('blocks.chats') },
          { value: 'creators', label: t('search.creators') },
        ]}
        value={tab}
        onChangeTab={setTab}
      />
      {tab === 'chats' ? (
        <BlockedList
          key="chats"
          query={chats}
          renderRow={(chat: Chat) => (
            <CharacterItem
              name={chat.name}
              profileImg={chat.chat_media.profiles[0]?.url}
              onPressMore={() => openMenu({ chat })}
            />
          )}
        />
      ) : (
        <BlockedList
          key="creators"
          query={creators}
          renderRow={(creator: CreatorListItem) => (
            <CharacterItem
              name={creator.nickname}
              detail={creator.handle}
              profileImg={creator.media?.profile?.url}
              onPressMore={() => openMenu({ creator })}
            />
          )}
        />
      )}
      {menu.renderModal({
        children: (
          <DrawerBox
            labelList={[
              {
                label: t('blocks.unblockThis', { type }),
                icons: <IcRevertOutline24 size={20} />,
                onPress: unblock,
              },
              {
                label: t('blocks.report'),
                icons: <IcInfoOutline24 size={20} color={WARNING} />,
                color: WARNING,
                // The sheet is rendered beside the menu, not inside it, so closing the menu does
                // not take the sheet away.
                onPress: () => {
                  report.openSheet();
                  menu.setIsModal(false);
                },
              },
            ]}
          />
        ),
      })}
      {selected &&
        report.renderBottomSheet({
          children:
            'chat' in selected ? (
              <ReportBottomSheet
                chatId={selected.chat.id}
                tags={selected.chat.tags}
                screen={SCREENS.MANAGE_BLOCKS}
                handleClose={() => void report.closeSheet()}
              />
            ) : (
              <ReportCreatorBottomSheet
                creatorId={selected.creator.creator_id}
                handleClose={() => void report.closeSheet()}
              />
            ),
        })}
    </View>
  );
}

interface BlockedListProps<T> {
  /**
   * Just the parts of a paged query that the list reads, so that both hooks fit although their
   * items differ.
   */
  query: FirstAnswer & {
    data?: { pages: { items: T[] }[] };
    hasNextPage: boolean;
    isFetchingNextPage: boolean;
    fetchNextPage: () => Promise<unknown>;
  };
  renderRow: (item: T) => React.ReactElement;
}

/**
 * Shows the skeleton while the first answer is awaited, then the rows of all loaded pages as one
 * list: pages of 20 and 5 items give 25 rows. Missing data gives an empty list. The id of an item
 * is its row key, so it must be unique across pages. The caller gives each tab its own key, so a
 * change of tab mounts a new list instead of reusing the old one with its scroll position.
 */
function BlockedList<T extends { id: string }>({ query, renderRow }: BlockedListProps<T>) {
  const { bottom } = useSafeAreaInsets();
  if (isAwaited(query)) return <SkeletonFriends />;
  return (
    <LegendList
      data={query.data?.pages.flatMap(({ items }) => items) ?? []}
      keyExtractor={({ id }) => id}
      estimatedItemSize={60}
      renderItem={({ item }: { item: T }) => renderRow(item)}
      onEndReached={() => {
        // The end can be reached again while a page is still on its way; the second check keeps
        // that from asking twice.
        if (query.hasNextPage && !query.isFetchingNextPage) void query.fetchNextPage();
      }}
      contentContainerStyle={{ paddingVertical: 8, paddingBottom: bottom + 8 }}
    />
  );
}

/**
 * The menu's layer pushes its content to the bottom, where the menu spans the full width.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  menuLayer: { justifyContent: 'flex-end' },
  menu: { width: '100%', paddingHorizontal: 16 },
});
