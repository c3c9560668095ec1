/*
 * Lays out a list of labelled switches on a tinted board. It holds no state: each item brings its
 * own position and handler, while isDisabled applies to the whole board.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { Toggle } from '@/design/controls/Toggle';
import { Typography } from '@/design/Typography';

interface ToggleItem {
  /**
   * React tells the rows apart by this, so it must be unique within the items.
   */
  key: string;
  label: string;
  isEnabled: boolean;
  /**
   * No new value is passed, so the caller has to derive it from the position it gave.
   */
  onToggle: () => void;
}

interface NotificationToggleBoardProps {
  /** What its switches are about, for screen readers. */
  title: string;
  items: readonly ToggleItem[];
  isDisabled: boolean;
}

export function NotificationToggleBoard({
  title,
  items,
  isDisabled,
}: NotificationToggleBoardProps) {
  return (
    <View style={styles.board}>
      {items.map(({ key, label, isEnabled, onToggle }) => (
        <View key={key} style={styles.row}>
          <Typography variant="caption">{label}</Typography>
          <Toggle
            accessibilityLabel={`${title}: ${label}`}
            isOn={isEnabled}
            isDisabled={isDisabled}
            onToggle={onToggle}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  board: { paddingHorizontal: 16, backgroundColor: colors.white[5] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
  },
});
