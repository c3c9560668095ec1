/*
 * Draws one pack of keps: its amount, its bonus, the price with and without the discount and, if
 * asked, a button to get it. The shop's list passes a press handler and so gets the button, while
 * the payment sheet shows the same pack without one. The promotion acts in two ways: its code
 * decides whether a countdown appears on top, and its currency decides whether the bonus is shown
 * as keps with a tag or as tickets.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Tag } from '@/design/controls/Tag';
import { Touchable } from '@/design/controls/Touchable';
import { IcKepOutline20 } from '@/design/icons/kep';
import { IcTimerOutline24 } from '@/design/icons/timer';
import { Typography } from '@/design/Typography';
import { font } from '@/design/typographyStyles';
import type { StoreProduct } from '@/platform/store/types';
import { getPromotion } from '@/wallet/products/firstPurchase';
import type { ProductPromotion } from '@/wallet/products/productRecords';
import { formatIapDisplayPrice, formatPriceBeforeSale } from '@/wallet/products/storeRecords';
import { useCalcRemainTime } from '@/wallet/products/useCalcRemainTime';

import { BonusTicket } from './BonusTicket';
import { SaleBadge } from './SaleBadge';

interface PointItemProps {
  /** The number of keps. */
  name: string;
  /** Per cent off. */
  sale: number;
  /**
   * Both prices are formatted from this record. The price before the sale is worked out with the
   * exact percentage, while the badge rounds it: 33.4 is shown as 33.
   */
  iap: StoreProduct;
  /**
   * Null or absent leaves just the amount and the price, with no countdown, tag or tickets.
   */
  promotion?: ProductPromotion | null;
  /** Brings the button. */
  onPressPurchase?: () => void;
  /**
   * Applied after the item's own style, so it can override it; the payment sheet removes the
   * background and the side padding this way.
   */
  style?: StyleProp<ViewStyle>;
}

/** A pack of keps with its bonus and its price. */
export function PointItem({ name, sale, iap, promotion, onPressPurchase, style }: PointItemProps) {
  // The button's accessible label adds the pack's name to its text, since the visible text is the
  // same for each pack.
  const { t } = useTranslation();
  // The bonus is set beside the amount and not added to it: a name of "100" with 20 bonus keps
  // reads "100 + 20". A bonus of 0 leaves the name alone, though the tag with the promotion's
  // label still appears.
  const isKepBonus = promotion?.currency_code === 'kep' && promotion.point_amount !== 0;

  return (
    <View style={[styles.item, style]}>
      {promotion && getPromotion(promotion.code).isFirstPurchaseBonus && (
        <LimitedOffer end={promotion.promotion_expired_at} />
      )}
      <View style={styles.row}>
        <IcKepOutline20 color={colors.iap.red} />
        <Typography variant="heading1" color={colors.iap.red} style={styles.amount}>
          {isKepBonus ? `${name} + ${promotion.point_amount}` : name}
        </Typography>
        {promotion?.currency_code === 'event_ticket' && <BonusTicket promotion={promotion} />}
        {promotion?.currency_code === 'kep' && (
          <Tag style={styles.tag} textStyle={styles.tagText}>
            {promotion.label}
          </Tag>
        )}
      </View>
      <View style={styles.purchase}>
        <View style={[styles.row, styles.price]}>
          <Typography variant="smallCaption" color={colors.white[40]} style={styles.before}>
            {formatPriceBeforeSale(iap, sale)}
          </Typography>
          <SaleBadge percent={Math.round(sale)} />
          <Typography variant="heading3">{formatIapDisplayPrice(iap)}</Typography>
        </View>
        {onPressPurchase && (
          <Touchable
            onPress={onPressPurchase}
            hitSlop={6}
            aria-label={`${t('shop.get')} ${name}`}
            style={styles.get}
          >
            <Typography variant="button2">{t('shop.get')}</Typography>
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * A component of its own, because a hook can't be called conditionally: packs without the offer
 * run no countdown. When the time changes, this row renders again and the rest of the pack doesn't
 * have to.
 */
function LimitedOffer({ end }: { end: string }) {
  const { t } = useTranslation();
  const { formatTime } = useCalcRemainTime(end);
  const color = colors.primary.pink;

  return (
    <View style={[styles.row, styles.offer]}>
      <Typography variant="smallCaption" color={color}>
        {t('shop.limitedOfferEndsIn')}
      </Typography>
      <IcTimerOutline24 size={12} color={color} />
      <Typography variant="smallCaption" color={color} style={styles.time}>
        {formatTime}
      </Typography>
    </View>
  );
}

/**
 * Tabular figures give all digits the same width, so the countdown doesn't shift sideways as it
 * runs.
 */
const styles = StyleSheet.create({
  item: {
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: colors.gray[100],
  },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 },
  offer: { gap: 4 },
  time: { fontVariant: ['tabular-nums'] },
  amount: { marginStart: -4 },
  tag: { backgroundColor: colors.primary.pink },
  tagText: { ...font('PlusJakartaSans-Bold'), fontSize: 12 },
  purchase: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Long words wrap beside the button, which keeps its place.
  price: { flex: 1, justifyContent: 'flex-end', rowGap: 4 },
  before: { fontSize: 13, textDecorationLine: 'line-through' },
  get: {
    justifyContent: 'center',
    minHeight: 32,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: colors.iap.red,
  },
});
