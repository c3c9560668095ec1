/*
 * Loads a world and shows its media at the top with a sheet of tabs resting over the lower part.
 * WorldDetailTemplate picks the query, refetches on focus, logs the view and shows a skeleton
 * until data arrive. LoadedWorld then holds the open tab, the sheet's position and the footer's
 * height, from which it works out the paddings passed to the tab bodies. The footers report their
 * height back up, so a change of footer flows into those paddings. WorldMedia chooses between the
 * carousel and a plain media view.
 */
import { router, useFocusEffect } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { type ReactNode, useCallback, useEffect, useEffectEvent, useState } from 'react';
import { Platform, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useGetPublicChat, useGetUserChat } from '@/chat/chatQueries';
import type { Chat } from '@/chat/chatRecords';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { isFinal } from '@/core/network/failure';
import { mediaUrl } from '@/core/network/mediaUrl';
import { SCREENS } from '@/core/navigation/screens';
import { isChatShortformAbt } from '@/core/sync/AppApi';
import { useKnownAbts } from '@/core/sync/syncQueries';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { RestingSheet } from '@/design/sheets/RestingSheet';
import { getPosterUrl, getShortformVideo } from '@/discovery/media/chatMedia';
import { Media } from '@/discovery/media/Media';
import { shareCharacter } from '@/profiles/sharing/sharing';
import { CharacterStoriesTab } from '@/stories/lists/CharacterStoriesTab';

import { MissingWorld } from './MissingWorld';
import { useWorldMenu } from './useWorldMenu';
import { WorldDetailCommentsFooter } from './WorldDetailCommentsFooter';
import { WorldDetailCommentsTab } from './WorldDetailCommentsTab';
import { WorldSkeleton } from './WorldDetailLoading';
import { WorldDetailMediaCarousel } from './WorldDetailMediaCarousel';
import { WorldDetailSheetFooter } from './WorldDetailSheetFooter';
import { WorldDetailTab } from './WorldDetailTab';
import { WorldDetailTabBar } from './WorldDetailTabBar';
import { isTabType, TabType } from './worldTabs';

/** Parts of the page's height. */
const MEDIA = 0.554;
/**
 * The sheet's height when raised, as a part of the page; it has to stay above 1 - MEDIA plus the
 * overlap, or the raised sheet would be lower than the resting one.
 */
const RAISED = 0.85;
/** The sheet covers so much of the picture's foot. */
const OVERLAP = 16;

interface WorldDetailTemplateProps {
  chatId: string;
  /** The tab to open with. */
  tab?: string;
  from?: string;
  /** The user made this world, and reads the owner's copy. */
  canEdit: boolean;
}

export function WorldDetailTemplate({ chatId, tab, from, canEdit }: WorldDetailTemplateProps) {
  const { top } = useSafeAreaInsets();
  // The window's height is only a first guess for the first render; the page's own layout then
  // replaces it.
  const [height, setHeight] = useState(useWindowDimensions().height);
  // Both hooks run on every render, as React requires, but their flags are opposites. The result
  // is taken from the one whose flag is true, so owners and visitors read different copies.
  const own = useGetUserChat(chatId, canEdit);
  const published = useGetPublicChat(chatId, !canEdit);
  const { data, error, refetch } = canEdit ? own : published;
  const chat = data?.item;

  // Memoized because useFocusEffect runs again whenever its callback changes; a new function on
  // each render would keep refetching. The void matters too: a returned value would be taken as a
  // cleanup function, and a promise is not one.
  const refresh = useCallback(() => void refetch(), [refetch]);
  // Runs on first focus and again on return from another screen, so changes made there, such as an
  // edit or a new comment, can show up.
  useFocusEffect(refresh);

  const logView = useEffectEvent(() =>
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.VIEW_WORLD_DETAIL,
      properties: { chat_id: chatId, from },
    }),
  );
  // Logs one view per mount. WorldDetailPage keys this component by chatId, so a link to another
  // world mounts it anew and is logged as well.
  useEffect(() => logView(), []);

  // A world already on screen stays there when a later refetch fails.
  if (!chat && isFinal(error)) return <MissingWorld error={error} />;
  return (
    <View style={styles.page} onLayout={(event) => setHeight(event.nativeEvent.layout.height)}>
      <StatusBar style="light" />
      {chat ? (
        <LoadedWorld {...{ chat, height, canEdit, from, refresh }} firstTab={tab} />
      ) : (
        <>
          <WorldSkeleton height={height * MEDIA} />
          <BackButtonHeader style={[styles.header, { paddingTop: top }]} />
        </>
      )}
    </View>
  );
}

interface LoadedWorldProps {
  chat: Chat;
  height: number;
  firstTab?: string;
  canEdit: boolean;
  from?: string;
  refresh: () => void;
}

function LoadedWorld({ chat, height, firstTab, canEdit, from, refresh }: LoadedWorldProps) {
  const { top } = useSafeAreaInsets();
  // firstTab is read only on mount, and a missing or unknown value opens the details; later
  // changes to the param do not move the tab.
  const [tab, setTab] = useState<TabType>(isTabType(firstTab) ? firstTab : TabType.DETAILS);
  // An index into the sheet's heights: 0 is low, 1 is raised.
  const [restingAt, setRestingAt] = useState(0);
  const [footerHeight, setFooterHeight] = useState(0);
  const { open: openMenu, menu } = useWorldMenu({ chat, isOwner: canEdit, from });

  const isRaised = restingAt === 1;
  // On a page 800 high the picture takes 443.2 and the low sheet 356.8 + 16 = 372.8, so the two
  // overlap by 16. The raised sheet is 680.
  const low = height * (1 - MEDIA) + OVERLAP;
  const high = height * RAISED;
  // Keeps the last lines clear of the footer. On that page with a footer of 77, the raised sheet
  // needs 77 + 160 = 237; the low one adds 680 - 372.8 = 307.2, the part it is lowered by, and
  // gets 544.2.
  const bottomPadding = footerHeight + 160 + (isRaised ? 0 : high - low);
  const emptyTopPadding = isRaised ? 150 : 40;

  function changeTab(next: TabType) {
    // Stories have no footer to measure, so the height of the previous one would otherwise stay in
    // bottomPadding. The other tabs' footers report their own height when laid out.
    if (next === TabType.STORIES) setFooterHeight(0);
    setTab(next);
  }

  // Functions, so only the open tab's elements are built. They are called, not used as components:
  // they are new on each render, and React would take a new component type as a reason to remount
  // the tab and lose its scroll position and state.
  const bodies: Record<TabType, () => ReactNode> = {
    details: () => (
      <ScrollView contentContainerStyle={{ paddingBottom: bottomPadding }}>
        <WorldDetailTab
          chat={chat}
          isCanEdit={canEdit}
          refetchChat={refresh}
          onPressCommentPreview={() => changeTab(TabType.COMMENTS)}
        />
      </ScrollView>
    ),
    stories: () => (
      <CharacterStoriesTab
        chatId={chat.id}
        bottomPadding={bottomPadding}
        hideEmptySecondaryText
        emptyTopPadding={emptyTopPadding}
      />
    ),
    comments: () => (
      <WorldDetailCommentsTab
        chatId={chat.id}
        isMyCharacter={canEdit}
        tags={chat.tags}
        bottomPadding={bottomPadding}
        emptyTopPadding={emptyTopPadding}
      />
    ),
  };
  const footers: Record<TabType, ReactNode> = {
    details: (
      <WorldDetailSheetFooter
        chat={chat}
        isCanEdit={canEdit}
        from={from}
        onMeasureHeight={setFooterHeight}
      />
    ),
    stories: null,
    comments: <WorldDetailCommentsFooter chatId={chat.id} onMeasureHeight={setFooterHeight} />,
  };

  // While the sheet is raised, an unseen layer covers the picture, so a tap on the part still
  // showing lowers the sheet instead of reaching the media. The header comes after the sheet to be
  // drawn above both.
  return (
    <>
      <View style={{ height: height * MEDIA }}>
        <WorldMedia chat={chat} />
        {isRaised && (
          <Touchable aria-hidden onPress={() => setRestingAt(0)} style={StyleSheet.absoluteFill} />
        )}
      </View>
      <RestingSheet
        heights={[low, high]}
        index={restingAt}
        onIndexChange={setRestingAt}
        handle={<WorldDetailTabBar value={tab} onChange={changeTab} />}
        footer={footers[tab]}
      >
        {bodies[tab]()}
      </RestingSheet>
      <BackButtonHeader
        style={[styles.header, { paddingTop: top }]}
        onPressShare={() =>
          void shareCharacter(chat.id, chat.name || 'unknown', 'character-detail')
        }
        onPressMore={openMenu}
      />
      {menu}
    </>
  );
}

function WorldMedia({ chat: { id, chat_media } }: { chat: Chat }) {
  const abts = useKnownAbts();
  const posterUrl = getPosterUrl(chat_media);
  // The film is looked up only when the user's known tests switch short-form films on; otherwise
  // it stays undefined and counts as absent below.
  const film = isChatShortformAbt(abts) ? getShortformVideo(chat_media) : undefined;
  const openFilm = () =>
    router.push({
      pathname: SCREENS.SHORTFORM_VIEWER,
      params: { chatId: id, from: SCREENS.WORLD_DETAIL },
    });

  // The carousel is used as soon as there is a poster or a film; with neither, Media gets the raw
  // record and fills the same space.
  if (!posterUrl && !film) {
    return (
      <Media
        chatMedia={chat_media}
        isViewable
        coveredFoot={OVERLAP}
        style={StyleSheet.absoluteFill}
      />
    );
  }
  return (
    <WorldDetailMediaCarousel
      posterUrl={posterUrl}
      profiles={chat_media.profiles}
      coveredFoot={OVERLAP}
      shortformVideoUrl={film && mediaUrl(film.url)}
      onPressShortform={openFilm}
    />
  );
}

/**
 * The header floats over the picture with no background; its top padding is added where it is
 * used, from the safe area inset.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    // A browser would scroll the page to what is focused in the sheet's hidden part.
    overflow: Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden',
    backgroundColor: colors.black[100],
  },
  header: { position: 'absolute', top: 0, start: 0, end: 0, backgroundColor: 'transparent' },
});
