/*
 * Shows an affection record as a single row: the stage's label and a whole percentage, then a bar
 * that takes the remaining width.
 */
import { StyleSheet, View } from 'react-native';

import type { AffectionInfo } from '@/chat/conversationRecords';
import { commonStyle } from '@/design/layout';
import { Typography } from '@/design/Typography';
import { useCountedNumber } from '@/design/useCountedNumber';

import { ProgressBar } from './ProgressBar';

interface AffectionRateProgressBarProps {
  affectionInfo?: AffectionInfo | null;
}

/** How close the two have come: the name of the stage and how much of it is done. */
export function AffectionRateProgressBar({ affectionInfo }: AffectionRateProgressBarProps) {
  const rate = affectionInfo?.affection_rate ?? 0;
  // Rounded down, so 99.7 reads as 99% and 100% has to be really reached; the bar below gets the
  // unrounded rate.
  const percent = useCountedNumber(Math.floor(rate), 500, 0);

  return (
    <View style={[commonStyle.rowAiCenter, styles.row]}>
      <View style={[commonStyle.rowAiCenter, styles.texts]}>
        <Typography variant="button2" fontSize={11}>
          {affectionInfo?.label}
        </Typography>
        <Typography variant="button2" fontSize={11}>
          {percent}%
        </Typography>
      </View>
      <ProgressBar nowStep={rate} totalStep={100} style={styles.bar} />
    </View>
  );
}

/**
 * The undefined width overrides the 100% of the bar's own track style, leaving flex to size it.
 */
const styles = StyleSheet.create({
  row: { gap: 12 },
  texts: { gap: 4 },
  bar: { flex: 1, width: undefined },
});
