/*
 * Lays out a price in two rows: the old price struck through beside its discount badge, then the
 * current price with an optional unit. The strings are shown as given; nothing here formats an
 * amount or works out the discount, so the caller must keep the three in agreement.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

interface PriceBlockProps {
  oldPrice: string;
  discount: string;
  price: string;
  /** What it buys. */
  unit?: string;
}

/** What a call costs, and what it would without the discount. */
export function PriceBlock({ oldPrice, discount, price, unit }: PriceBlockProps) {
  return (
    <View style={styles.block}>
      <View style={styles.line}>
        <Typography variant="caption" color={colors.white[40]} style={styles.old}>
          {oldPrice}
        </Typography>
        <View style={styles.badge}>
          <Typography variant="smallCaption">{discount}</Typography>
        </View>
      </View>
      <View style={styles.line}>
        <Typography variant="heading3">{price}</Typography>
        {unit && (
          <Typography variant="caption" color={colors.white[60]}>
            {unit}
          </Typography>
        )}
      </View>
    </View>
  );
}

/**
 * Rows wrap, so a long price moves what follows it to a second line instead of pushing it out of
 * the block.
 */
const styles = StyleSheet.create({
  block: { flexShrink: 1, gap: 4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  old: { textDecorationLine: 'line-through' },
  badge: {
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: colors.additional.catRed60,
  },
});
