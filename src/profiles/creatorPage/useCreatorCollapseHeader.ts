import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView, View } from 'react-native';
import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { scrollLink } from '@/platform/scrollLink';

import { hiddenOffset } from './hiddenOffset';

const TABS = ['chat', 'story', 'comment'] as const;
export type CreatorTab = (typeof TABS)[number];

/** What a tab's list needs to share the page's header with the others. */
export interface TabScroll {
  /** How far the list is scrolled. */
  offset: SharedValue<number>;
  /** What the header covers of the list's content. */
  inset: number;
  /** So tall that a list of three rows can push the header away too. */
  minHeight: number;
  register: (list: ScrollView | null) => void;
}

/** One header over the lists of all tabs: it leaves with the list in front and comes back with it. */
export function useCreatorCollapseHeader(tab: CreatorTab) {
  const [profileHeight, setProfileHeight] = useState(0);
  const [tabBarHeight, setTabBarHeight] = useState(0);
  const [areaHeight, setAreaHeight] = useState(0);
  const [isCollapsed, setCollapsed] = useState(false);
  const [header, setHeader] = useState<View | null>(null);
  const [lists, setLists] = useState<Partial<Record<CreatorTab, ScrollView | null>>>({});
  const offsets = { chat: useSharedValue(0), story: useSharedValue(0), comment: useSharedValue(0) };
  const ownOffsets = useRef({ chat: 0, story: 0, comment: 0 });
  const offset = offsets[tab];
  const list = lists[tab];

  useAnimatedReaction(
    () => profileHeight > 0 && offset.get() > profileHeight,
    (isGone, wasGone) => {
      if (isGone !== wasGone) scheduleOnRN(setCollapsed, isGone);
    },
  );
  const headerStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: -Math.min(Math.max(offset.get(), 0), profileHeight) }],
  }));
  useEffect(() => {
    if (!header || !list || profileHeight === 0) return;
    return scrollLink.attach(header, list, profileHeight);
  }, [header, list, profileHeight]);

  /** To be called before another tab can come into sight. */
  function placeHiddenLists() {
    const inFront = offset.get();
    ownOffsets.current[tab] = inFront;
    for (const other of TABS) {
      if (other === tab) continue;
      const place = hiddenOffset(ownOffsets.current[other], inFront, profileHeight);
      offsets[other].set(place);
      lists[other]?.scrollTo({ y: place, animated: false });
    }
  }

  const [registers] = useState(() => {
    const registerAs = (name: CreatorTab) => (next: ScrollView | null) =>
      setLists((all) => ({ ...all, [name]: next }));
    return {
      chat: registerAs('chat'),
      story: registerAs('story'),
      comment: registerAs('comment'),
    };
  });
  const scrollOf = (name: CreatorTab): TabScroll => ({
    offset: offsets[name],
    inset: profileHeight + tabBarHeight,
    minHeight: areaHeight + profileHeight + 1,
    register: registers[name],
  });
  const heightOf = (set: (height: number) => void) => (event: LayoutChangeEvent) => {
    const { height } = event.nativeEvent.layout;
    if (height > 0) set(height); // a browser that hides the screen tells of none
  };

  return {
    setHeader,
    headerStyle,
    isCollapsed,
    isMeasured: profileHeight > 0 && tabBarHeight > 0 && areaHeight > 0,
    placeHiddenLists,
    scrollOf,
    measureArea: heightOf(setAreaHeight),
    measureProfile: heightOf(setProfileHeight),
    measureTabBar: heightOf(setTabBarHeight),
  };
}
