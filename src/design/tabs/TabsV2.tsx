/*
 * Draws a scrolling row of tabs with an underline as wide as the chosen label. Each button reports
 * its label's frame, the frames are kept by tab value, and the underline is given the one of the
 * pressed or chosen tab. The underline sits in the same row as the buttons, so their frames fit it
 * without conversion.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';

import { LtrHorizontalScrollView } from './LtrHorizontalScrollView';
import { TabButton } from './TabButton';
import type { TabBarProps } from './tabRecords';
import { type TabFrame, TabUnderline } from './TabUnderline';

export interface TabsV2Props extends TabBarProps {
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
  // Empty until the labels are laid out, so a lookup may find nothing and the line then stays put.
  const [frames, setFrames] = useState<Partial<Record<string, TabFrame>>>({});
  // Goes before `value` in choosing the underline's frame, and is set only from a press until the
  // next animation frame.
  const [pressed, setPressed] = useState<string>();

  /** The underline leaves at once; what the caller does with the press may take a while. */
  function press(next: string) {
    setPressed(next);
    // Waiting a frame gives the underline's new target a chance to render before the caller's work
    // begins.
    requestAnimationFrame(() => {
      onChangeTab(next);
      // Hands the underline back to `value`; if the caller did not take the change, the line
      // returns to the old tab.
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
          <TabUnderline frame={frames[pressed ?? value]} animationDisabled={animationDisabled} />
        </View>
      </LtrHorizontalScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, borderBottomColor: colors.white[5] },
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 16 },
  button: { paddingTop: 8, paddingBottom: 12 },
});
