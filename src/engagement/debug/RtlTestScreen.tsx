/*
 * Draws the same mixed-direction samples in two blocks, one written left to right and one right to
 * left, so that the two results can be compared on one screen. The layout direction is separate
 * from this: it comes from `useRtl`, is named in the head, and the button hands its opposite to
 * `setRtl`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { useRtl } from '@/core/i18n/direction';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { Typography } from '@/design/Typography';

/**
 * Each text is also the React key of its row, so no two may be equal. The number on screen is the
 * position plus one, so inserting a sample renumbers those after it.
 */
const SAMPLES = [
  'ABC مرحبًا 123 (X)',
  'مرحبا ABC 123 (X)',
  'Email: test@example.com — مرحبا 2026/01/12',
  'Price $12.34 — السعر ١٢٫٣٤',
  'الموقع https://example.com/path?x=1',
  'مرحبا (ID: ABC-123) تم',
  'مرحبا [ABC-123] (X) 2026/01/12',
  'مرحبا: ABC-123 - تم',
  '(123) - [ABC]',
];

/** Shows how texts of both writing directions mix, and turns the layout around at the next start. */
export function RtlTestScreen() {
  const { isRtl, setRtl } = useRtl();
  return (
    <DefaultTemplate>
      <BackButtonHeader />
      <View style={styles.head}>
        <Typography variant="display">Current: {isRtl ? 'RTL' : 'LTR'}</Typography>
        <Radius100Button onPress={() => setRtl(!isRtl)}>
          {isRtl ? 'RTL → LTR' : 'LTR → RTL'}
        </Radius100Button>
      </View>
      <ScrollView style={styles.frame} contentContainerStyle={styles.blocks}>
        <Block writingDirection="ltr" />
        <Block writingDirection="rtl" />
      </ScrollView>
    </DefaultTemplate>
  );
}

/**
 * `writingDirection` reaches the sample's text style only. The row itself follows the layout
 * direction, so the number stands on the same side in both blocks.
 */
function Block({ writingDirection }: { writingDirection: 'ltr' | 'rtl' }) {
  return (
    <View style={styles.block}>
      <Typography variant="button1">writingDirection: {writingDirection}</Typography>
      {SAMPLES.map((sample, index) => (
        <View key={sample} style={styles.row}>
          <Typography variant="button2" style={styles.number}>
            #{index + 1}
          </Typography>
          <Typography variant="caption" align="auto" style={[styles.sample, { writingDirection }]}>
            {sample}
          </Typography>
        </View>
      ))}
    </View>
  );
}

/**
 * The sample takes the width left beside the number, and its border shows to which side the text
 * is aligned.
 */
const styles = StyleSheet.create({
  head: { gap: 16, padding: 16 },
  frame: { margin: 16, borderWidth: 1, borderColor: colors.white[40] },
  blocks: { gap: 24, padding: 8 },
  block: { gap: 6 },
  row: { flexDirection: 'row', borderWidth: 1, borderColor: colors.accent.blue },
  number: { width: 32 },
  sample: { flex: 1, borderWidth: 1, borderColor: colors.primary.pink },
});
