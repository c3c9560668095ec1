import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { LtrHorizontalScrollView } from '@/design/tabs/LtrHorizontalScrollView';
import type { TabItem } from '@/design/tabs/tabRecords';
import { Typography } from '@/design/Typography';

interface ExploreTabProps {
  tabs: readonly TabItem[];
  value: string;
  onChangeTab: (value: string) => void;
  animationDisabled?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** The hashtags over the cards. The chosen one moves to the middle. */
export function ExploreTab({
  tabs,
  value,
  onChangeTab,
  animationDisabled = false,
  buttonStyle,
  style,
}: ExploreTabProps) {
  const [frames, setFrames] = useState<Partial<Record<string, { x: number; width: number }>>>({});
  const [barWidth, setBarWidth] = useState(0);
  const scroll = useRef<ScrollView>(null);
  const offset = useSharedValue(0);
  const width = useSharedValue(0);
  const frame = frames[value];

  useEffect(() => {
    if (!frame) return;
    const motion = { duration: animationDisabled ? 0 : 300, easing: Easing.inOut(Easing.quad) };
    offset.set(withTiming(frame.x, motion));
    width.set(withTiming(frame.width, motion));
  }, [frame, animationDisabled, offset, width]);

  const center = useEffectEvent(() => {
    if (!frame || barWidth === 0) return;
    const x = Math.max(0, frame.x - barWidth / 2 + frame.width / 2);
    scroll.current?.scrollTo({ x, animated: !animationDisabled });
  });
  useEffect(() => center(), [frame, barWidth]);

  const underline = useAnimatedStyle(() => ({
    width: width.get(),
    transform: [{ translateX: offset.get() }],
  }));

  return (
    <LtrHorizontalScrollView
      ref={scroll}
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent: { layout } }) => setBarWidth(layout.width)}
    >
      <View role="tablist" style={[styles.row, style]}>
        {tabs.map((tab, index) => (
          <Touchable
            key={tab.value}
            testID={`explore-tab-${index}`}
            accessibilityRole="tab"
            aria-selected={tab.value === value}
            activeOpacity={0.7}
            onPress={() => onChangeTab(tab.value)}
            onLayout={({ nativeEvent: { layout } }) =>
              setFrames((all) => ({ ...all, [tab.value]: { x: layout.x, width: layout.width } }))
            }
            style={[styles.button, buttonStyle]}
          >
            <Typography
              variant="button1"
              color={tab.value === value ? colors.white[100] : colors.white[40]}
            >
              {tab.label}
            </Typography>
          </Touchable>
        ))}
        <Animated.View style={[styles.underline, underline]} />
      </View>
    </LtrHorizontalScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 16 },
  button: { paddingVertical: 12 },
  underline: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    height: 2,
    backgroundColor: colors.white[100],
  },
});
