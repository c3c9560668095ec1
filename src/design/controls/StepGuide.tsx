/*
 * Shows where the user is in a sequence of steps: the current number and its description above a
 * row of bars, one for each step. The bars are coloured by comparing their number with
 * `currentStep`, so the component keeps no progress of its own.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';

import { colors } from '../colors';
import { Typography } from '../Typography';

interface StepGuideProps {
  /** Counted from 1. */
  currentStep: number;
  /**
   * Gives the number of bars; it is not checked against `currentStep`, and a step beyond it shows
   * every bar as passed.
   */
  totalSteps: number;
  description: string;
  isCurrentStepComplete?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function StepGuide({
  currentStep,
  totalSteps,
  description,
  isCurrentStepComplete = false,
  style,
}: StepGuideProps) {
  const { t } = useTranslation();

  // For step 2 of 4, bar 1 gets the 80 shade, bars 3 and 4 the 10 shade, and bar 2 the 40 shade
  // until `isCurrentStepComplete` raises it to 100. Steps count from 1, so the zero-based index is
  // raised by one before it comes here.
  function barColor(step: number) {
    if (step < currentStep) return colors.white[80];
    if (step > currentStep) return colors.white[10];
    return isCurrentStepComplete ? colors.white[100] : colors.white[40];
  }

  return (
    <View style={[styles.container, style]}>
      <View style={styles.texts}>
        <Typography
          variant="button2"
          style={styles.step}
        >{`${t('common.step')} ${currentStep}`}</Typography>
        <Typography variant="chat" color={colors.white[60]} style={styles.description}>
          {description}
        </Typography>
      </View>
      <View style={styles.bars}>
        {Array.from({ length: totalSteps }, (_, index) => (
          <View key={index} style={[styles.bar, { backgroundColor: barColor(index + 1) }]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { gap: 10 },
  texts: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  step: { flexShrink: 0 },
  description: { flexShrink: 1, minWidth: 0 },
  bars: { flexDirection: 'row', gap: 5 },
  bar: { flex: 1, height: 4, borderRadius: 100 },
});
