import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { colors } from '@/design/colors';

import { LtrHorizontalScrollView } from './LtrHorizontalScrollView';
import { TabButton } from './TabButton';
import type { TabItem } from './tabRecords';

export interface TabsV2Props {
  tabs: readonly TabItem[];
  value: string;
  onChangeTab: (value: string) => void;
  animationDisabled?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** By the tab's place in the list. */
  newDots?: readonly boolean[];
}

/** The bar that scrolls: its tabs are as wide as their labels. */
export function TabsV2({
  tabs,
  value,
  onChangeTab,
  animationDisabled = false,
  buttonStyle,
  style,
  newDots = [],
}: TabsV2Props) {
  const [frames, setFrames] = useState<Partial<Record<string, { x: number; width: number }>>>({});
  const [pressed, setPressed] = useState<string>();
  const offset = useSharedValue(0);
  const width = useSharedValue(0);
  const frame = frames[pressed ?? value];

  useEffect(() => {
    if (!frame) return;
    const motion = {
      duration: animationDisabled ? 0 : 300,
      easing: Easing.inOut(Easing.quad),
    };
    offset.set(withTiming(frame.x, motion));
    width.set(withTiming(frame.width, motion));
  }, [frame, animationDisabled, offset, width]);

  const underline = useAnimatedStyle(() => ({
    width: width.get(),
    transform: [{ translateX: offset.get() }],
  }));

  /** The underline leaves at once; what the caller does with the press may take a while. */
  function press(next: string) {
    setPressed(next);
    requestAnimationFrame(() => {
      onChangeTab(next);
      setPressed(undefined);
    });
  }

  return (
    <View style={styles.bar}>
      <LtrHorizontalScrollView showsHorizontalScrollIndicator={false}>
        <View role="tablist" style={[styles.row, style]}>
          {tabs.map((tab, position) => (
            <TabButton
              key={tab.value}
              tab={tab}
              isActive={tab.value === value}
              hasDot={newDots[position] === true}
              variant="heading3"
              inactiveColor={colors.white[40]}
              onPress={() => press(tab.value)}
              onLabelLayout={(next) => setFrames((all) => ({ ...all, [tab.value]: next }))}
              style={[styles.button, buttonStyle]}
            />
          ))}
          <Animated.View style={[styles.underline, underline]} />
        </View>
      </LtrHorizontalScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, borderBottomColor: colors.white[5] },
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 16 },
  button: { paddingTop: 8, paddingBottom: 12 },
  underline: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    height: 2,
    backgroundColor: colors.white[100],
  },
});
