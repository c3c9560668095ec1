import { type Insets, StyleSheet, View } from 'react-native';

/** What a finger can hit, in points each way. */
const REACH = 44;

const evenly = (inset: number): Insets => ({
  top: inset,
  bottom: inset,
  left: inset,
  right: inset,
});

/**
 * Stands first in a control that can be pressed, and widens what takes the touch but not what is
 * seen: to 44 points each way, or by `insets` where close neighbours share the room.
 */
export function TouchArea({ insets }: { insets?: Insets | number | null }) {
  if (insets != null) {
    const {
      top = 0,
      bottom = 0,
      left = 0,
      right = 0,
    } = typeof insets === 'number' ? evenly(insets) : insets;
    const edges = { top: -top, bottom: -bottom, left: -left, right: -right };
    return <View style={[styles.area, edges]} />;
  }
  return (
    <View style={styles.center}>
      <View style={styles.reach} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute' },
  center: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  reach: { width: '100%', height: '100%', minWidth: REACH, minHeight: REACH, flexShrink: 0 },
});
