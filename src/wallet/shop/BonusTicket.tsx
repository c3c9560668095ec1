/*
 * Draws a plus sign, the promotion's amount and a small ticket in one row. It doesn't look at the
 * promotion's currency, so the caller must check that it is one of tickets.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { IcTicketFill24 } from '@/design/icons/ticket';
import { Typography } from '@/design/Typography';
import type { ProductPromotion } from '@/wallet/products/productRecords';

/**
 * Shared by the text and the icon, so that they stay alike.
 */
const color = colors.gradient.c841f3;

/** A bonus of tickets for the games. */
export function BonusTicket({ promotion }: { promotion: ProductPromotion }) {
  return (
    <View style={styles.bonus}>
      <Typography variant="caption" color={color}>
        + {promotion.point_amount}
      </Typography>
      <IcTicketFill24 size={12} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  bonus: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
