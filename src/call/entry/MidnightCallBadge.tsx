import { type StyleProp, type ViewStyle, StyleSheet } from 'react-native';

import { isMidnightEnabled } from '@/core/isMidnightEnabled';
import { colors } from '@/design/colors';

import { CallIcon } from './CallIcon';

interface MidnightCallBadgeProps {
  /** Whether one can call now. */
  isMidnight?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  size?: number;
  iconSize?: number;
  backgroundColor?: string;
  iconColor?: string;
}

/** Stands on the corner of a picture: its character takes calls. */
export function MidnightCallBadge({
  isMidnight = false,
  containerStyle,
  size = 16,
  iconSize = 12,
  backgroundColor = colors.gray[4],
  iconColor = colors.white[100],
}: MidnightCallBadgeProps) {
  if (!isMidnightEnabled()) return null;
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
