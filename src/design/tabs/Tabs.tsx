/*
 * Lays out tabs of equal width and slides a line under the chosen one. The measured width of the
 * bar gives the width of a tab, and that times the index gives the line's offset, animated in a
 * shared value. A press only calls `onChangeTab`; the line moves once the new `value` comes back.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { colors } from '@/design/colors';
import { direction } from '@/platform/direction';

import { TabButton } from './TabButton';
import type { TabBarProps } from './tabRecords';
import { TabsTooltip } from './TabsTooltip';

export interface TabsProps extends TabBarProps {
  /** By the tab's place in the list. */
  newDots?: readonly boolean[];
  /**
   * The caller must turn this off to hide the tooltip; a press on it changes nothing here.
   */
  tooltipVisible?: boolean;
  tooltipContent?: string;
  onTooltipPress?: () => void;
}

/** The bar whose tabs share its width equally. */
export function Tabs({
  tabs,
  value,
  onChangeTab,
  animationDisabled = false,
  buttonStyle,
  style,
  newDots = [],
  tooltipVisible = false,
  tooltipContent = '',
  onTooltipPress,
}: TabsProps) {
  // Zero until the first layout, which keeps the underline from moving.
  const [width, setWidth] = useState(0);
  // A bar 360 wide with three tabs gives 120 for each.
  const tabWidth = width / tabs.length;
  const index = tabs.findIndex((tab) => tab.value === value);
  const offset = useSharedValue(0);

  useEffect(() => {
    // A value that matches no tab leaves the line where it last stood.
    if (index < 0 || tabWidth === 0) return;
    // The line is anchored at the start edge, which is the right one in a right-to-left app, while
    // `translateX` counts rightwards in both. Index 2 at 120 a tab is thus 240, or -240 from right
    // to left.
    const target = index * tabWidth * (direction.isRtl ? -1 : 1);
    const duration = animationDisabled ? 0 : 400;
    // Also runs when the bar changes its width, so the line finds its tab again after a rotation.
    offset.set(withTiming(target, { duration, easing: Easing.inOut(Easing.quad) }));
  }, [index, tabWidth, animationDisabled, offset]);

  const underline = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  return (
    <View
      style={tooltipVisible && styles.raised}
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
    >
      <View role="tablist" style={[styles.row, style]}>
        {tabs.map((tab, position) => (
          <TabButton
            key={tab.value}
            tab={tab}
            isActive={tab.value === value}
            hasDot={newDots[position] === true}
            variant="listCell"
            inactiveColor={colors.white[20]}
            onPress={() => onChangeTab(tab.value)}
            style={[styles.button, buttonStyle]}
          />
        ))}
      </View>
      <View style={styles.line}>
        <Animated.View style={[styles.underline, { width: tabWidth }, underline]} />
      </View>
      {tooltipVisible && <TabsTooltip content={tooltipContent} onPress={onTooltipPress} />}
    </View>
  );
}

const styles = StyleSheet.create({
  raised: { zIndex: 1000 }, // the tooltip hangs over what stands below the bar
  row: { flexDirection: 'row' },
  button: { flex: 1, paddingVertical: 12, paddingHorizontal: 4 },
  line: { height: 2, backgroundColor: colors.white[5] },
  underline: {
    position: 'absolute',
    top: 1,
    start: 0,
    height: 1,
    backgroundColor: colors.white[100],
  },
});
