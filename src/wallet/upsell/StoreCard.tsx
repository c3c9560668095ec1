/*
 * Draws one pack as a radio button: the amount of keps, an extra line for a bonus or the price
 * before the sale, the price itself and the discount. It keeps no state; the parent says which
 * card is selected and gets the tap through `onSelect`.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Tag } from '@/design/controls/Tag';
import { Touchable } from '@/design/controls/Touchable';
import { formatAmount } from '@/design/format/formatNumber';
import { IcKepOutline20 } from '@/design/icons/kep';
import { Typography } from '@/design/Typography';
import type { Product } from '@/wallet/products/productRecords';
import { formatIapDisplayPrice, formatPriceBeforeSale } from '@/wallet/products/storeRecords';

interface StoreCardProps {
  product: Product;
  isBest: boolean;
  isSelected: boolean;
  onSelect: () => void;
}

export function StoreCard({ product, isBest, isSelected, onSelect }: StoreCardProps) {
  const { t, currentLanguage } = useTranslation();
  const { point_amount, best_promotion, sale_rate, iap } = product;

  // A bonus takes the place of the struck price, so the two are never shown together, while the
  // discount tag appears with either. A `sale_rate` of 33.4 reads as 33. The `> 0` matters beyond
  // the sign: a bare 0 before `&&` would be rendered as text outside a text component, which React
  // Native rejects.
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      onPress={onSelect}
      style={[styles.card, isSelected && styles.selected]}
    >
      {isBest && <Tag style={styles.best}>{t('shop.best')}</Tag>}
      <View style={styles.amount}>
        <IcKepOutline20 size={16} color={colors.iap.red} />
        <Typography variant="profile2" color={colors.iap.red}>
          {formatAmount(point_amount, currentLanguage)}
        </Typography>
      </View>
      {best_promotion && (
        <Typography variant="smallCaption">
          {`+${formatAmount(best_promotion.point_amount, currentLanguage)}`}
        </Typography>
      )}
      {!best_promotion && sale_rate > 0 && (
        <Typography variant="smallCaption" color={colors.white[40]} style={styles.struck}>
          {formatPriceBeforeSale(iap, sale_rate)}
        </Typography>
      )}
      <Typography variant="button2">{formatIapDisplayPrice(iap)}</Typography>
      {sale_rate > 0 && (
        <Tag style={styles.sale}>{t('shop.percentOff', { percent: Math.round(sale_rate) })}</Tag>
      )}
    </Touchable>
  );
}

/**
 * The border is 2 wide in both states, so selecting a card changes colours and not its size. The
 * suffix `1A` adds an alpha of about 10%, which works only while `colors.iap.red` is a six-digit
 * hex string.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 104,
    paddingVertical: 16,
    paddingHorizontal: 4,
    borderWidth: 2,
    borderColor: colors.white[10],
    borderRadius: 16,
  },
  selected: { borderColor: colors.iap.red, backgroundColor: `${colors.iap.red}1A` },
  best: { position: 'absolute', top: -12, backgroundColor: colors.iap.red },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  struck: { textDecorationLine: 'line-through' },
  sale: { backgroundColor: colors.white[10] },
});
