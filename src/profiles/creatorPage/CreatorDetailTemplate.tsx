/*
 * Puts the creator's page together: a fixed bar on top, below it a pager of tabs, and over the
 * pager a header with profile and tab bar that moves with the scrolling. The collapse hook ties
 * these together: it takes the measured heights, gives each list its own scroll handle and
 * supplies the style that moves the header. A press on a chat's menu stores that chat here, from
 * where it reaches both the card menu and the bottom sheets. The profile is refetched on each
 * focus, and the drawer offers blocking and reporting the creator.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Chat } from '@/chat/chatRecords';
import { useAuthMe } from '@/core/auth/authQueries';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { IcInfoOutline24 } from '@/design/icons/info';
import { IcResetOutline24 } from '@/design/icons/reset';
import { DrawerBox } from '@/design/modals/DrawerBox';
import { useModal } from '@/design/modals/useModal';
import { SearchTabSwiper } from '@/design/tabs/SearchTabSwiper';
import type { TabPage } from '@/design/tabs/tabRecords';
import { Tabs } from '@/design/tabs/Tabs';
import { useCreatorProfile } from '@/profiles/creators/creatorQueries';

import { CreatorCharacterListTab } from './CreatorCharacterListTab';
import { CreatorCommentList } from './CreatorCommentList';
import { CreatorHeader } from './CreatorHeader';
import { CreatorProfile } from './CreatorProfile';
import { MyStories } from './MyStories';
import { useChatCardMenu, WARNING } from './useChatCardMenu';
import { type CreatorTab, useCreatorCollapseHeader } from './useCreatorCollapseHeader';
import { useCreatorBottomSheets } from './useCreatorBottomSheets';

/** One creator: who they are, and a tab for each kind of thing they made. */
export function CreatorDetailTemplate({ handle }: { handle: string }) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { data: me } = useAuthMe();
  const { data: profile, refetch } = useCreatorProfile(handle);
  // The profile's editable decides as soon as it is there, even when it is false. Until then the
  // handles are compared: with 'ann' in both and no profile yet, the page already counts as the
  // user's own. An empty handle does not count as own.
  const isCreator = profile?.editable ?? (handle !== '' && handle === me?.handle);
  const [tab, setTab] = useState<CreatorTab>('chat');
  const { setHeader, headerStyle, placeHiddenLists, ...collapse } = useCreatorCollapseHeader(tab);
  // Keeps the last chosen chat after the menu closes, so a sheet opened from the menu still knows
  // which chat it is about.
  const [selectChat, setSelectChat] = useState<Chat>();

  // Has to be memoised: useFocusEffect runs again for each new function, so one made on every
  // render would refetch on every render. The empty handle, which stands in while the user is not
  // yet known, is skipped; once the real one arrives, refresh changes and the effect runs.
  const refresh = useCallback(() => {
    if (handle !== '') void refetch({ cancelRefetch: false });
  }, [handle, refetch]);
  useFocusEffect(refresh);

  const sheets = useCreatorBottomSheets({ selectChat, creatorProfile: profile });
  const { openMenu, menu } = useChatCardMenu({
    chat: selectChat,
    isCreator,
    onRemove: sheets.removeBottomSheetOpen,
    onReport: sheets.reportCharacterBottomSheetOpen,
  });
  // Sits at the lower edge and adds the safe area to its padding: an inset of 34 gives 50. The
  // header opens it, and offers the button for it only on the pages of others.
  const drawer = useModal({
    style: styles.drawerLayer,
    childrenStyle: [styles.drawer, { paddingBottom: bottom + 16 }],
  });

  // Serves both the tab bar and the pager's swipes. The cast holds because next is one of the
  // values listed in tabs, so a new tab also needs its value in CreatorTab.
  function changeTab(next: string) {
    // Called while the collapse hook still works with the outgoing tab; the new one reaches it
    // with the next render.
    placeHiddenLists();
    setTab(next as CreatorTab);
  }
  // The same call at first contact with the pager, ahead of any swipe that may end in changeTab.
  // On the web the pointer event also covers a mouse.
  const touch =
    Platform.OS === 'web'
      ? { onPointerDown: placeHiddenLists }
      : { onTouchStart: placeHiddenLists };

  const tabs: TabPage[] = [
    {
      value: 'chat',
      label: 'Chat',
      render: () => (
        <CreatorCharacterListTab
          handle={handle}
          creatorProfile={profile}
          isCreator={isCreator}
          scroll={collapse.scrollOf('chat')}
          onPressMore={(chat) => {
            // Both updates fall into one event handler and are rendered together, so the menu
            // appears with the chat just pressed.
            setSelectChat(chat);
            openMenu();
          }}
        />
      ),
    },
    {
      value: 'story',
      label: t('friends.story'),
      render: () => <MyStories handle={handle} scroll={collapse.scrollOf('story')} />,
    },
  ];
  // Added last and only on the user's own page, so the first two tabs keep their places when
  // isCreator turns true after loading.
  if (isCreator) {
    tabs.push({
      value: 'comment',
      label: t('character.comments.comment'),
      render: ({ isActive }) => (
        <CreatorCommentList isActive={isActive} scroll={collapse.scrollOf('comment')} />
      ),
    });
  }

  // The pager waits for isMeasured, while the area and the header are drawn at once, as their
  // layout events supply the measurements; if they waited too, nothing would ever be measured. The
  // header lies over the lists, and box-none lets touches beside its children through to them.
  return (
    <View style={styles.page}>
      <CreatorHeader
        data={profile}
        isCreator={isCreator}
        isCollapsed={collapse.isCollapsed}
        openDrawer={() => drawer.setIsModal(true)}
      />
      <View style={styles.area} onLayout={collapse.measureArea}>
        {collapse.isMeasured && (
          <View style={styles.area} {...touch}>
            <SearchTabSwiper sortKey={tab} sortKeys={tabs} onSortKeyChange={changeTab} />
          </View>
        )}
        <Animated.View
          ref={setHeader}
          style={[styles.header, headerStyle]}
          pointerEvents="box-none"
        >
          <View onLayout={collapse.measureProfile} pointerEvents="box-none">
            <CreatorProfile data={profile} isCreator={isCreator} />
          </View>
          <View onLayout={collapse.measureTabBar} style={styles.tabBar}>
            <Tabs tabs={tabs} value={tab} onChangeTab={changeTab} />
          </View>
        </Animated.View>
      </View>
      {drawer.renderModal({
        children: (
          <DrawerBox
            labelList={[
              {
                label: t('character.creator.blockThisCreator'),
                icons: <IcResetOutline24 />,
                onPress: () => {
                  sheets.openSheet();
                  drawer.setIsModal(false);
                },
              },
              {
                label: t('character.detail.report'),
                icons: <IcInfoOutline24 color={WARNING} />,
                color: WARNING,
                onPress: () => {
                  sheets.reportBottomSheetOpen();
                  drawer.setIsModal(false);
                },
              },
            ]}
          />
        ),
      })}
      {menu}
      {sheets.renderBottomSheets()}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.black[100] },
  area: { flex: 1, overflow: 'hidden' },
  header: { position: 'absolute', top: 0, start: 0, end: 0 },
  tabBar: { backgroundColor: colors.black[100] },
  drawerLayer: { justifyContent: 'flex-end' },
  drawer: { width: '100%', paddingHorizontal: 16 },
});
