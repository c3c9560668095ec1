/*
 * Shows up to five ranked chats in a row that moves on by one card every three seconds. The row
 * opens at the second of its three copies, so the first card has neighbours on both sides. The
 * scroll offset is a shared value with two readers: advance finds the current card from it, and
 * each Slot derives its shift and scale. Touch, reduced motion and loss of focus hold the
 * automatic movement.
 */
import { useIsFocused } from 'expo-router';
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedRef,
  useAnimatedStyle,
  useReducedMotion,
  useScrollOffset,
} from 'react-native-reanimated';

import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { LtrHorizontalScrollView } from '@/design/tabs/LtrHorizontalScrollView';
import { CharacterItem } from '@/discovery/cards/CharacterItem';
import { useGetRankedChats } from '@/discovery/rankedChatQueries';

const SHOWN = 5;
/** The row holds the chats so often: it starts in the middle and goes back there out of sight. */
const ROUNDS = 3;
const PAUSE = 3000;
/** How far the neighbours move towards the card in the middle. */
const OVERLAP = 80;

/** Popular chats that pass by, without an end. */
export function ChatCarousel() {
  const { isJapanese } = useTranslation();
  const { data } = useGetRankedChats({ tag: isJapanese ? '日本 PICK' : undefined });
  const chats = data?.pages.flatMap(({ items }) => items).slice(0, SHOWN) ?? [];
  const { width } = useWindowDimensions();
  // A window 350 wide gives cards of 250, and the padding of 50 on each side centres the current
  // one.
  const slot = width / 1.4;
  // The width of one copy, which is also the opening offset: five cards of 250 give 1250.
  const round = chats.length * slot;
  const view = useAnimatedRef<ScrollView>();
  const offset = useScrollOffset(view);
  // A ref, because only the timer reads it and a touch need not render the row again.
  const isTouched = useRef(false);
  const isStill = useReducedMotion();
  // A single chat has nowhere to go, so it gets no timer.
  const isRunning = useIsFocused() && !isStill && chats.length > 1;

  const scrollTo = (x: number, animated: boolean) => view.current?.scrollTo({ x, animated });
  // With five chats and a slot of 250, an offset of 2500 is page 10, the start of the third copy.
  // The row jumps unseen to page 5, at 1250, and then glides to page 6, at 1500. Without the jump
  // it would run into the end of the third copy.
  const advance = useEffectEvent(() => {
    if (isTouched.current) return;
    const page = Math.round(offset.get() / slot);
    // One round back shows the same cards.
    const isLate = page >= 2 * chats.length;
    if (isLate) scrollTo((page - chats.length) * slot, false);
    scrollTo((page + 1 - (isLate ? chats.length : 0)) * slot, true);
  });
  // Depends on isRunning alone: advance is an effect event and sees the current chats and width,
  // so new data does not restart the pause.
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => advance(), PAUSE);
    return () => clearInterval(timer);
  }, [isRunning]);

  // As high as the row itself, so what stands below does not move when the chats arrive.
  if (chats.length === 0) return <View style={{ height: width * 0.47 }} />;
  return (
    <LtrHorizontalScrollView
      ref={view}
      snapToInterval={slot}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      contentOffset={{ x: round, y: 0 }}
      onTouchStart={() => (isTouched.current = true)}
      onTouchEnd={() => (isTouched.current = false)}
      style={{ width, height: width * 0.47 }}
      contentContainerStyle={{ paddingHorizontal: (width - slot) / 2 }}
    >
      {Array.from({ length: ROUNDS }, () => chats)
        .flat()
        .map((chat, index) => (
          <Slot key={index} index={index} width={slot} offset={offset}>
            <CharacterItem
              data={chat}
              width={width * 0.43}
              aspectRatio={1}
              isTagAndStats={false}
              from={SCREENS.MY}
            />
          </Slot>
        ))}
    </LtrHorizontalScrollView>
  );
}

interface SlotProps {
  index: number;
  width: number;
  /**
   * Shared by all slots, so scrolling moves the cards without rendering them again.
   */
  offset: SharedValue<number>;
  children: ReactNode;
}

function Slot({ index, width, offset, children }: SlotProps) {
  const place = useAnimatedStyle(() => {
    // 0 for the card in the middle, and held between -1 and 1 so that cards farther out shift no
    // more than the neighbours. At offset 1500 with width 250, card 7 gets 6 - 7 = -1: it moves 80
    // to the left, towards the middle, and shrinks to 0.9. Card 5 gets 1 and moves 80 to the
    // right.
    const distance = Math.min(1, Math.max(-1, offset.get() / width - index));
    return {
      transform: [{ translateX: distance * OVERLAP }, { scale: 1 - Math.abs(distance) * 0.1 }],
    };
  });
  return <Animated.View style={[styles.slot, { width }, place]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ slot: { alignItems: 'center', justifyContent: 'center' } });
