/*
 * Renders a row of tabs that scrolls sideways, with an underline for the chosen one. Each tab
 * reports its layout to `useCenteredTab`, which returns the props for the scroll view and the
 * frame for the underline. The choice itself is not kept here: a press only calls `onChangeTab`,
 * and the row changes when a new `value` comes back.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { LtrHorizontalScrollView } from '@/design/tabs/LtrHorizontalScrollView';
import type { TabBarProps } from '@/design/tabs/tabRecords';
import { TabUnderline } from '@/design/tabs/TabUnderline';
import { useCenteredTab } from '@/design/tabs/useCenteredTab';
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
  // `place` files each layout under the tab's value, so values have to be unique within `tabs`;
  // they are the React keys as well.
  const { frame, place, row } = useCenteredTab(value, animationDisabled);

  // `onLayout` measures relative to the parent, so the underline has to stay in the same row as
  // the buttons for its frame to fit.
  return (
    <LtrHorizontalScrollView {...row} showsHorizontalScrollIndicator={false}>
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
