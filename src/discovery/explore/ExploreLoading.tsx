/*
 * Draws grey shapes where a feed's picture, texts and action icons will be. It holds no state and
 * depends only on the safe area and on `isShowTabs`. `ExploreTemplate` sets that flag before the
 * feed types have arrived; where the real tabs are already on screen it stays off, or there would
 * be two rows of them.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/design/colors';
import { Skeleton } from '@/design/images/Skeleton';

/**
 * The numbers serve only as keys and for how many shapes are drawn.
 */
const tabs = [0, 1, 2];
const actions = [0, 1, 2, 3];

/** Stands in for a feed, and for its tabs too while those are unknown. */
export function ExploreLoading({ isShowTabs = false }: { isShowTabs?: boolean }) {
  // The tab shapes are placed absolutely, so the inset has to be added by hand: with an inset of
  // 47 they start at 59.
  const { top } = useSafeAreaInsets();

  return (
    <View style={styles.page}>
      <Skeleton style={styles.picture} />
      {isShowTabs && (
        <View style={[styles.tabs, { top: top + 12 }]}>
          {tabs.map((tab) => (
            <Skeleton key={tab} width={40} height={24} borderRadius={4} />
          ))}
        </View>
      )}
      <View style={styles.card}>
        <View style={styles.texts}>
          <Skeleton width={120} height={24} borderRadius={4} />
          <Skeleton width={220} height={20} borderRadius={4} />
          <Skeleton width={160} height={20} borderRadius={4} />
        </View>
        <View style={styles.actions}>
          {actions.map((action) => (
            <Skeleton key={action} width={24} height={24} borderRadius={12} />
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.black[100] },
  picture: { ...StyleSheet.absoluteFill, opacity: 0.4 }, // a whole page of it would glare
  tabs: { position: 'absolute', start: 16, flexDirection: 'row', gap: 16 },
  card: {
    position: 'absolute',
    bottom: 78,
    start: 16,
    end: 16,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
  },
  texts: { gap: 8 },
  actions: { gap: 12 },
});
