/*
 * Lays a close button over the top of the video, on a shade that fades downwards. The safe area is
 * added as padding, so the shade also runs behind the status bar.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButtonHeader } from '@/design/frames/BackButtonHeader';

const shade = ['rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0)'] as const;

export function ShortformViewerHeader({ onClose }: { onClose: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <LinearGradient
      colors={shade}
      pointerEvents="box-none"
      style={[styles.header, { paddingTop: top }]}
    >
      <BackButtonHeader isClose onPressBack={onClose} style={styles.bar} />
    </LinearGradient>
  );
}

/**
 * The bar is transparent so that the shade behind it shows.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, start: 0, end: 0 },
  bar: { backgroundColor: 'transparent' },
});
