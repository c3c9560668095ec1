/*
 * Draws one tab and works out where its label lies in the row, which a moving underline can
 * follow. Two layout events feed that place, the button's within the row and the label's within
 * the button. Their parts are kept in refs, so measuring causes no render here.
 */
import { useRef } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { Typography } from '@/design/Typography';
import type { TypographyVariant } from '@/design/typographyStyles';

import type { TabItem } from './tabRecords';

interface TabButtonProps {
  tab: TabItem;
  isActive: boolean;
  /** Marks something new behind the tab. */
  hasDot: boolean;
  variant: TypographyVariant;
  /**
   * Used while the tab is not active; the active one is always white.
   */
  inactiveColor: string;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
  /** Where the label stands in the row of tabs. */
  onLabelLayout?: (frame: { x: number; width: number }) => void;
}

export function TabButton({
  tab,
  isActive,
  hasDot,
  variant,
  inactiveColor,
  onPress,
  style,
  onLabelLayout,
}: TabButtonProps) {
  const places = useRef({ button: 0, label: 0 });
  const width = useRef(0);

  // Either part may be laid out first or move alone, so both end here and the sum is made anew: a
  // button at 76 with its label at 8 reports x 84.
  function place(part: 'button' | 'label', { nativeEvent: { layout } }: LayoutChangeEvent) {
    places.current[part] = layout.x;
    const { button, label } = places.current;
    if (part === 'label') width.current = layout.width;
    // Holds back until the label has a width; a button measured first would otherwise report a
    // frame with no size.
    if (width.current > 0) onLabelLayout?.({ x: button + label, width: width.current });
  }

  return (
    <Touchable
      testID={`tab-${tab.value}`}
      accessibilityRole="tab"
      aria-selected={isActive}
      activeOpacity={0.7}
      onPress={onPress}
      onLayout={(event) => place('button', event)}
      style={[styles.button, style]}
    >
      <View style={styles.label} onLayout={(event) => place('label', event)}>
        <Typography
          variant={variant}
          numberOfLines={1}
          align="center"
          color={isActive ? colors.white[100] : inactiveColor}
        >
          {tab.label}
        </Typography>
        {hasDot && <View testID={`tab-${tab.value}-dot`} style={styles.dot} />}
      </View>
    </Touchable>
  );
}

/**
 * The dot is positioned absolutely, so showing it does not change the measured width of the label.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
  label: { maxWidth: '100%' },
  dot: {
    position: 'absolute',
    top: 0,
    end: -10,
    width: 7,
    height: 7,
    borderRadius: 4,
    backgroundColor: colors.primary.pink,
  },
});
