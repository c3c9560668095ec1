/*
 * Draws one text button for each key and passes presses up; it keeps no state, so the highlight
 * moves only when the caller hands in a new `selectedKey`. A caller that wants to place something
 * along the row can collect the buttons' frames through `onPlace`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { Typography } from '@/design/Typography';

import type { TabItem } from './tabRecords';
import type { TabFrame } from './TabUnderline';

export interface SortKeyBtnsProps {
  /**
   * Values must differ, as they also serve as React keys.
   */
  keys: readonly TabItem[];
  /**
   * When it matches no key, every button is drawn dim.
   */
  selectedKey: string;
  /**
   * Also called for the button that is already chosen.
   */
  onPress: (value: string) => void;
  /** Hears where each button lies in the row. */
  onPlace?: (value: string, frame: TabFrame) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A plain row of text buttons, one of them chosen. */
export function SortKeyBtns(props: SortKeyBtnsProps) {
  const { keys, selectedKey, onPress, onPlace, containerStyle } = props;
  return (
    <View role="tablist" style={[styles.row, containerStyle]}>
      {keys.map(({ label, value }) => {
        const isSelected = value === selectedKey;
        // Without `onPlace` the button gets no layout handler at all.
        return (
          <Touchable
            key={value}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => onPress(value)}
            onLayout={onPlace && (({ nativeEvent }) => onPlace(value, nativeEvent.layout))}
          >
            <Typography
              variant="heading3"
              color={isSelected ? colors.white[100] : colors.white[40]}
            >
              {label}
            </Typography>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, paddingVertical: 16 },
});
