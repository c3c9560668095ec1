/*
 * Draws a small call icon pinned to the bottom end corner of the view around it while the midnight
 * feature is enabled, and nothing otherwise. The outer component checks the switch; the inner one
 * reads the call hours and greys the icon outside them.
 */
import { type StyleProp, type ViewStyle, StyleSheet } from 'react-native';

import { useIsCallTime } from '@/call/callHours';
import { isMidnightEnabled } from '@/core/isMidnightEnabled';
import { colors } from '@/design/colors';

import { CallIcon } from './CallIcon';

interface MidnightCallBadgeProps {
  containerStyle?: StyleProp<ViewStyle>;
  size?: number;
  iconSize?: number;
  /** Outside the hours. */
  backgroundColor?: string;
  iconColor?: string;
}

/** Stands on the corner of a picture: its character takes calls, in colour when they do now. */
export function MidnightCallBadge(props: MidnightCallBadgeProps) {
  // The check stands outside Badge so that its hook runs just while the feature is on; returning
  // early ahead of a hook would break React's rule on hook order.
  return isMidnightEnabled() ? <Badge {...props} /> : null;
}

function Badge({
  containerStyle,
  size = 16,
  iconSize = 12,
  backgroundColor = colors.gray[4],
  iconColor = colors.white[100],
}: MidnightCallBadgeProps) {
  const isMidnight = useIsCallTime();
  return (
    <CallIcon
      size={size}
      iconSize={iconSize}
      iconColor={iconColor}
      backgroundColor={isMidnight ? undefined : backgroundColor}
      style={[styles.corner, containerStyle]}
    />
  );
}

const styles = StyleSheet.create({ corner: { position: 'absolute', end: 0, bottom: 0 } });
