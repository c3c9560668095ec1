/*
 * Lays out a story as one list: the intro, the messages so far and a footer that waits for more.
 * useSegmentSheets supplies the pages, their lock and the sheets that sell what follows;
 * useStoryUpDownButton follows the scrolling and supplies the buttons. The two meet here, as
 * scrolling halfway calls offerToKeepReading and the unlock button calls unlock. A blurred picture
 * of the character lies behind it all.
 */
import { LegendList, type LegendListRef } from '@legendapp/list/react-native';
import { Image } from 'expo-image';
import { useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ChatProfileSkeleton } from '@/chat/bubbles/ChatProfileSkeleton';
import type { ConversationMessage } from '@/chat/conversationRecords';
import { SideTimes, sidewaysPull, TimedRow } from '@/chat/room/SideTimes';
import { mediaUrl } from '@/core/network/mediaUrl';
import { colors } from '@/design/colors';
import { StoryMessage } from '@/stories/StoryMessage';
import { type ConversationStory, STORY_SEGMENT } from '@/stories/storyRecords';

import { StoryIntro } from './StoryIntro';
import { useSegmentSheets } from './useSegmentSheets';
import { useStoryUpDownButton } from './useStoryUpDownButton';

/** Blurred beyond recognition, so the smallest picture will do. */
const BACKGROUND = { width: 28, height: 28 };

interface StoryViewTemplateProps {
  /**
   * Stays the same for as long as this component is mounted: StoryViewPage uses it as the key, so
   * another story starts with a new list and new sheets.
   */
  storyId: string;
  /** Absent while it loads. */
  story?: ConversationStory;
  /**
   * Passed on to the sheets; the header draws it on the page.
   */
  title: string;
}

/** A story from its first message on. */
export function StoryViewTemplate({ storyId, story, title }: StoryViewTemplateProps) {
  const { bottom } = useSafeAreaInsets();
  // Shared by the list, which fills it, and the scroll buttons.
  const list = useRef<LegendListRef>(null);
  const { segment, canUnlock, unlock, offerToKeepReading, sheets } = useSegmentSheets({
    storyId,
    story,
    title,
  });
  const { messages } = segment;
  // Its onScroll must be given to the list below, or the hook learns nothing of the scrolling. The
  // buttons stand 16 above the bottom inset, with 16 in place of a missing one: an inset of 34
  // gives 50, none gives 32.
  const scrollButtons = useStoryUpDownButton({
    listRef: list,
    onHalfwayScroll: offerToKeepReading,
    showUnlockButton: canUnlock,
    messageCount: STORY_SEGMENT,
    onUnlockPress: unlock,
    style: { bottom: 16 + (bottom || 16), end: 16 },
  });
  const picture = story?.conversation?.chat.media.profiles[0]?.url;
  // A purchase shows the spinner even while the story is locked. Apart from that it turns only
  // when another page exists and may be loaded; at a lock the footer stays empty and leaves its
  // place to the unlock button.
  const isGoingOn = segment.isPurchasing || (messages.hasNextPage && !segment.isLocked);

  // The pages are joined into one array, empty until the first arrives. The list's header shows
  // its skeleton until both the record and the messages are there, whichever comes last.
  // onEndReached fires a tenth of the visible height before the end.
  return (
    <View style={styles.page}>
      <View style={styles.background}>
        {picture && (
          <Image
            source={mediaUrl(picture, BACKGROUND)}
            alt=""
            contentFit="cover"
            blurRadius={20}
            style={StyleSheet.absoluteFill}
          />
        )}
        <View style={[StyleSheet.absoluteFill, styles.shade]} />
      </View>
      <SideTimes>
        <LegendList
          ref={list}
          data={messages.data?.pages.flatMap(({ items }) => items) ?? []}
          keyExtractor={({ id }) => id}
          estimatedItemSize={120}
          drawDistance={500}
          renderItem={({ item }: { item: ConversationMessage }) => (
            <TimedRow createdAt={item.created_at}>
              <StoryMessage message={item} />
            </TimedRow>
          )}
          ListHeaderComponent={
            <TimedRow>
              {story && messages.data ? <StoryIntro story={story} /> : <ChatProfileSkeleton />}
            </TimedRow>
          }
          ListFooterComponent={
            <TimedRow>
              <View
                style={[styles.end, segment.isLocked && styles.lockedEnd, { marginBottom: bottom }]}
              >
                {isGoingOn && <ActivityIndicator color={colors.white[60]} />}
              </View>
            </TimedRow>
          }
          onEndReachedThreshold={0.1}
          onEndReached={segment.loadMore}
          onScroll={scrollButtons.onScroll}
          style={styles.list}
        />
      </SideTimes>
      {scrollButtons.renderScrollButtons()}
      {sheets}
    </View>
  );
}

/**
 * lockedEnd follows end in the footer's style array, so its height of 72 replaces the 50.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' }, // the scroll buttons wait below
  background: { ...StyleSheet.absoluteFill },
  shade: { backgroundColor: colors.black[60] },
  list: { flex: 1, ...sidewaysPull },
  end: { height: 50, justifyContent: 'center' },
  lockedEnd: { height: 72 }, // the button that unlocks more stands there
});
