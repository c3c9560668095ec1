/*
 * Draws a list of actions as rows in a rounded card, with room for further content below them. It
 * keeps no state: a tap on a row goes straight to that item's `onPress`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { Typography } from '@/design/Typography';

export interface DrawerItem {
  /**
   * Also the React key of the row, so no two items of one list may share a label.
   */
  label: string;
  /** Shown before the label. */
  icons?: ReactNode;
  onPress: () => void;
  /**
   * Colours the label only, white when absent; `icons` are drawn as they come.
   */
  color?: string;
  testID?: string;
}

interface DrawerBoxProps {
  /**
   * Drawn in the given order. An empty list still leaves the card, 16 points high from its padding
   * alone.
   */
  labelList: readonly DrawerItem[];
  /** Stands below the actions, behind a line. */
  children?: ReactNode;
}

/** The card of actions that menus show. Each action hides its menu itself. */
export function DrawerBox({ labelList, children }: DrawerBoxProps) {
  return (
    <View style={styles.card}>
      {labelList.map(({ label, icons, onPress, color = 'white', testID }) => (
        <Touchable key={label} testID={testID} onPress={onPress} style={styles.row}>
          {icons}
          <Typography variant="body2" color={color} style={styles.label}>
            {label}
          </Typography>
        </Touchable>
      ))}
      {children && <View style={styles.more}>{children}</View>}
    </View>
  );
}

/**
 * `flexShrink` and `minWidth: 0` on the label let a long text give way inside the row instead of
 * pushing past the card's edge.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    gap: 8,
    padding: 8,
    borderRadius: 16,
    backgroundColor: colors.gray[6],
  },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingHorizontal: 12 },
  more: { paddingTop: 16, paddingBottom: 8, borderTopWidth: 1, borderColor: colors.white[10] },
  label: { flexShrink: 1, minWidth: 0, marginStart: 10 },
});
