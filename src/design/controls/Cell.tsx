/*
 * Lays out one row of a list: an optional icon, a label with an optional second text, something at
 * the far end and an optional divider below. The content is built once and then wrapped either in
 * a Touchable or in a plain View, so both kinds of row look the same at rest.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '../colors';
import { Touchable } from './Touchable';

interface CellProps {
  label: ReactNode;
  subLabel?: ReactNode;
  /** "column" puts the second text under the label. */
  direction?: 'row' | 'column';
  icon?: ReactNode;
  rightIcons?: ReactNode;
  onPress?: () => void;
  /**
   * Decides alone whether the row is a button: it defaults to true even without `onPress`, and
   * when false `onPress` is ignored.
   */
  isClicked?: boolean;
  isBottomBorder?: boolean;
  dividerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A row of a menu list. */
export function Cell({
  label,
  subLabel,
  direction = 'row',
  icon,
  rightIcons,
  onPress,
  isClicked = true,
  isBottomBorder = false,
  dividerStyle,
  testID,
}: CellProps) {
  // The divider is part of the content, so in a clickable row it lies inside the pressed area and
  // dims with the rest.
  const content = (
    <>
      <View style={styles.line}>
        <View style={[styles.start, direction === 'row' && styles.centred]}>
          {icon && <View style={styles.icon}>{icon}</View>}
          <View
            style={[
              styles.texts,
              { flexDirection: direction },
              direction === 'row' && styles.centred,
              icon !== undefined && styles.afterIcon,
            ]}
          >
            <View style={styles.text}>{label}</View>
            {subLabel}
          </View>
        </View>
        {rightIcons}
      </View>
      {isBottomBorder && <View style={[styles.divider, dividerStyle]} />}
    </>
  );

  return isClicked ? (
    <Touchable testID={testID} onPress={onPress}>
      {content}
    </Touchable>
  ) : (
    <View testID={testID}>{content}</View>
  );
}

/**
 * With an icon the label starts at 16 + 20 + 8 = 44 points, and the divider's start margin of 45
 * keeps it under the text rather than under the icon.
 */
const styles = StyleSheet.create({
  line: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  start: { flexDirection: 'row', alignItems: 'flex-start', flexShrink: 1 },
  centred: { alignItems: 'center' },
  icon: { width: 20, height: 20, marginTop: 1 },
  texts: { flexShrink: 1 },
  text: { flexShrink: 1 },
  afterIcon: { marginStart: 8 },
  divider: {
    height: 1,
    marginVertical: 3.5,
    marginStart: 45,
    backgroundColor: colors.white[5],
  },
});
