/*
 * Centres a title, an optional explanation and an optional button in the space of its parent. What
 * `btnLabel` is decides the last part: a string is wrapped in a Touchable that calls `onPress`,
 * while any other node is placed untouched.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '../colors';
import { Typography } from '../Typography';
import { Touchable } from './Touchable';

interface NotContentProps {
  title: string;
  /**
   * An empty string counts as no explanation, so no blank line with its margin is left under the
   * title.
   */
  content?: string;
  /** A text becomes a text button; anything else is shown as it is. */
  btnLabel?: ReactNode;
  /**
   * Used only with a string label; a node passed as `btnLabel` has to handle its own presses.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Fills an empty list with a reason and a way onwards. */
export function NotContent({ title, content, btnLabel, onPress, style }: NotContentProps) {
  return (
    <View style={[styles.container, style]}>
      <Typography variant="heading1" color={colors.white[40]} align="center" style={styles.text}>
        {title}
      </Typography>
      {content ? (
        <Typography
          variant="caption"
          color={colors.white[40]}
          align="center"
          style={[styles.text, styles.content]}
        >
          {content}
        </Typography>
      ) : null}
      {typeof btnLabel === 'string' ? (
        <Touchable style={styles.button} onPress={onPress}>
          <Typography variant="button1" color={colors.white[80]} align="center">
            {btnLabel}
          </Typography>
        </Touchable>
      ) : (
        btnLabel
      )}
    </View>
  );
}

/**
 * The full height is what lets the message sit in the middle, so the parent needs a height of its
 * own.
 */
const styles = StyleSheet.create({
  container: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
  },
  text: { maxWidth: '100%' },
  content: { marginTop: 10 },
  button: { marginTop: 24, paddingVertical: 12, paddingHorizontal: 16 },
});
