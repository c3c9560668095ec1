import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { useMeasuredSize } from '@/design/frames/useMeasuredSize';
import { LtrHorizontalScrollView } from '@/design/tabs/LtrHorizontalScrollView';
import type { TabBarProps } from '@/design/tabs/tabRecords';
import { type TabFrame, TabUnderline } from '@/design/tabs/TabUnderline';
import { Typography } from '@/design/Typography';

/** The hashtags over the cards. The chosen one moves to the middle. */
export function ExploreTab({
  tabs,
  value,
  onChangeTab,
  animationDisabled = false,
  buttonStyle,
  style,
}: TabBarProps) {
  const [frames, setFrames] = useState<Partial<Record<string, TabFrame>>>({});
  const [bar, measure] = useMeasuredSize();
  const barWidth = bar?.width ?? 0;
  const scroll = useRef<ScrollView>(null);
  const frame = frames[value];

  function place(tab: string, { x, width }: TabFrame) {
    // A browser gives the tabs of a covered screen no width.
    if (width > 0) setFrames((all) => ({ ...all, [tab]: { x, width } }));
  }

  const center = useEffectEvent(() => {
    if (!frame || barWidth === 0) return;
    const x = Math.max(0, frame.x - barWidth / 2 + frame.width / 2);
    scroll.current?.scrollTo({ x, animated: !animationDisabled });
  });
  useEffect(() => center(), [frame, barWidth]);

  return (
    <LtrHorizontalScrollView ref={scroll} showsHorizontalScrollIndicator={false} onLayout={measure}>
      <View role="tablist" style={[styles.row, style]}>
        {tabs.map((tab, index) => (
          <Touchable
            key={tab.value}
            testID={`explore-tab-${index}`}
            accessibilityRole="tab"
            aria-selected={tab.value === value}
            activeOpacity={0.7}
            onPress={() => onChangeTab(tab.value)}
            onLayout={({ nativeEvent: { layout } }) => place(tab.value, layout)}
            style={[styles.button, buttonStyle]}
          >
            <Typography
              variant="button1"
              color={tab.value === value ? colors.white[100] : colors.white[50]}
            >
              {tab.label}
            </Typography>
          </Touchable>
        ))}
        <TabUnderline frame={frame} animationDisabled={animationDisabled} />
      </View>
    </LtrHorizontalScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 16 },
  button: { paddingVertical: 12 },
});
