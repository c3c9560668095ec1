/*
 * Lays a small dot over the top corner of whatever icon it is given.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { colors } from '../colors';

interface IconWithNotificationProps {
  icon: ReactNode;
  /**
   * On unless switched off.
   */
  showBadge?: boolean;
  /** Moves or resizes the mark. */
  notificationStyle?: StyleProp<ViewStyle>;
}

export function IconWithNotification({
  icon,
  showBadge = true,
  notificationStyle,
}: IconWithNotificationProps) {
  return (
    <View>
      {icon}
      {showBadge && (
        <View style={[styles.badge, notificationStyle]}>
          <View style={styles.dot} />
        </View>
      )}
    </View>
  );
}

/**
 * `end` follows the text direction, so the mark sits at the left in right-to-left layouts. The
 * padding of 2 puts a black ring around the 6-point dot, 10 across in all.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    end: 0,
    padding: 2,
    borderRadius: 100,
    backgroundColor: colors.black[100],
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.gradient.ff008a },
});
