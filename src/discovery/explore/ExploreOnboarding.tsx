/*
 * Lays a hint over the explore screen and moves on by one step with each tap. The step is kept in
 * storage, so a hint that was tapped away does not come back on the next visit. Nothing is drawn
 * while storage is loading, while the tabs are covered, or once the steps run out.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { use } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import swipeLeft from '@/assets/animation/swipe-left.json';
import swipeUp from '@/assets/animation/swipe-up.json';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { useStorageState } from '@/design/storedState/useStorageState';
import { Typography } from '@/design/Typography';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { TabsCoveredContext } from '@/wallet/daily/TabsCoveredContext';

import { onboardingStep } from './onboardingStep';

/**
 * The stored number is used as an index into this list, so reordering it or inserting a step
 * changes what returning users see.
 */
const steps = [
  { animation: swipeLeft, text: 'explore.onboarding.swipeLeft' },
  { animation: swipeUp, text: 'explore.onboarding.swipeUp' },
] as const;

/** Keeps the hint apart from the texts of the card behind it. */
const shade = ['rgba(15, 15, 15, 0)', 'rgba(15, 15, 15, 0.95)'] as const;

/** Teaches the two swipes, one after the other, until each was tapped away. */
export function ExploreOnboarding() {
  const { t } = useTranslation();
  const [stored, setStored, isLoading] = useStorageState<unknown>({
    storageKeyName: 'exploreOnboarding',
    initialValue: 0,
  });
  const isCovered = use(TabsCoveredContext);
  // The stored value is typed `unknown`, so it goes through `onboardingStep` before it is used as
  // an index.
  const step = onboardingStep(stored);
  const hint = steps[step];

  // Without the check on `isLoading`, the first hint could flash up for someone who has finished.
  // After the second hint the tap stores 2, `steps[2]` is undefined, and the layer goes away.
  if (isLoading || isCovered || !hint) return null;
  return (
    <Pressable
      testID="explore-onboarding"
      accessibilityRole="button"
      onPress={() => setStored(step + 1)}
      style={styles.layer}
    >
      <LinearGradient colors={shade} style={styles.shade} />
      <VectorAnimation key={step} source={hint.animation} width={200} height={100} />
      <Typography variant="heading2" align="center">
        {t(hint.text)}
      </Typography>
    </Pressable>
  );
}

/**
 * The layer is rendered before the feeds, so it needs its `zIndex` to lie above them.
 */
const styles = StyleSheet.create({
  shade: { position: 'absolute', start: 0, end: 0, bottom: 0, height: '60%' },
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 16,
    paddingHorizontal: 24,
    paddingBottom: 96,
    backgroundColor: colors.black[60],
  },
});
