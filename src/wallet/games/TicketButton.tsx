/*
 * Draws a pill button with a label, a ticket icon and a cost. While a draw is running, a spinner
 * lies over the row. All state comes from the props, so the parent decides when the button is
 * disabled or waiting.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcTicketFill24 } from '@/design/icons/ticket';
import { Typography } from '@/design/Typography';

interface TicketButtonProps {
  testID: string;
  label: string;
  /** In event tickets. */
  cost: number;
  /**
   * Separate from `isWaiting`, which changes the look alone: to block presses during a draw, the
   * parent sets this as well.
   */
  disabled: boolean;
  /** The server is drawing. */
  isWaiting: boolean;
  onPress: () => void;
}

/** Plays for tickets. */
export function TicketButton({
  testID,
  label,
  cost,
  disabled,
  isWaiting,
  onPress,
}: TicketButtonProps) {
  // The row turns transparent instead of being removed, so the button keeps its width while the
  // absolutely placed spinner is shown.
  return (
    <Touchable
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, disabled && styles.disabled]}
    >
      <View style={[styles.label, isWaiting && styles.hidden]}>
        <Typography variant="button1" style={styles.text}>
          {label}
        </Typography>
        <IcTicketFill24 size={16} />
        <Typography variant="button1">{cost}</Typography>
      </View>
      {isWaiting && (
        <ActivityIndicator size="small" color={colors.white[100]} style={styles.spinner} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    justifyContent: 'center',
    minHeight: 46,
    paddingHorizontal: 22,
    borderRadius: 100,
    backgroundColor: colors.primary.pink,
  },
  disabled: { opacity: 0.5, backgroundColor: colors.white[10] },
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  text: { flexShrink: 1 },
  hidden: { opacity: 0 },
  spinner: { position: 'absolute', start: 0, end: 0 },
});
