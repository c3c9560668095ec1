/*
 * Draws a small rounded label on a translucent ground, with the caller's styles applied after its
 * own.
 */
import type { ReactNode } from 'react';
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { colors } from '../colors';

import { font } from '@/design/typographyStyles';

interface TagProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function Tag({ children, style, textStyle }: TagProps) {
  return (
    <View style={[styles.container, style]}>
      <Text style={[styles.text, textStyle]}>{children}</Text>
    </View>
  );
}

/**
 * One line of text makes the tag 22 points high: 18 of line height and 2 of padding above and
 * below.
 */
const styles = StyleSheet.create({
  container: {
    borderRadius: 4,
    backgroundColor: colors.white[20],
    paddingVertical: 2,
    paddingHorizontal: 6,
  },
  text: {
    color: colors.white[100],
    ...font('PlusJakartaSans-SemiBold'),
    fontSize: 11,
    lineHeight: 18,
  },
});
