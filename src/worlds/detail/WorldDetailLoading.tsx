/*
 * Draws grey blocks where a world's picture and texts will stand. WorldSkeleton is the shared
 * part; WorldDetailLoading puts a page background and a back button around it. WorldDetailTemplate
 * uses WorldSkeleton alone, with its own header and picture height, while the world itself loads.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors } from '@/design/colors';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { Skeleton } from '@/design/images/Skeleton';

/** Stands for a world's page until the server says who is looking at it. */
export function WorldDetailLoading() {
  // The picture block is as high as the window is wide, so a window 390 wide gets a 390 by 390
  // square.
  const { width } = useWindowDimensions();
  return (
    <View style={styles.page}>
      <WorldSkeleton height={width} isLong />
      <BackButtonHeader style={styles.header} />
    </View>
  );
}

/** The picture of the given height, and what stands below it. */
export function WorldSkeleton({ height, isLong = false }: { height: number; isLong?: boolean }) {
  // isLong adds a fourth block of 240 below the texts; it is off unless asked for.
  return (
    <>
      <Skeleton width="100%" height={height} />
      <View style={styles.blocks}>
        <Skeleton width="100%" height={40} borderRadius={10} style={styles.first} />
        <Skeleton width="50%" height={40} borderRadius={10} />
        <Skeleton width="100%" height={80} borderRadius={10} style={styles.text} />
        {isLong && <Skeleton width="100%" height={240} borderRadius={10} style={styles.text} />}
      </View>
    </>
  );
}

/**
 * The header is taken out of the flow and laid over the picture block, so the skeleton starts at
 * the top of the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.black[100] },
  header: { position: 'absolute', top: 0, start: 0, end: 0, backgroundColor: 'transparent' },
  blocks: { paddingHorizontal: 16 },
  first: { marginTop: 20, marginBottom: 16 },
  text: { marginTop: 20 },
});
