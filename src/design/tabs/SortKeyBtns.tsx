import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { Typography } from '@/design/Typography';

import type { TabItem } from './tabRecords';

export interface SortKeyBtnsProps {
  keys: readonly TabItem[];
  selectedKey: string;
  onPress: (value: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A plain row of text buttons, one of them chosen. */
export function SortKeyBtns({ keys, selectedKey, onPress, containerStyle }: SortKeyBtnsProps) {
  return (
    <View role="tablist" style={[styles.row, containerStyle]}>
      {keys.map(({ label, value }) => {
        const isSelected = value === selectedKey;
        return (
          <Touchable
            key={value}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => onPress(value)}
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
