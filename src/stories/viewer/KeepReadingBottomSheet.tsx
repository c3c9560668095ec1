/*
 * Shows what the next messages cost and lets the reader buy them or decline. Prices, discount and
 * the busy state all come in as props; the sheet calculates nothing and reports each press through
 * a callback.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { Tag } from '@/design/controls/Tag';
import { Typography } from '@/design/Typography';

interface KeepReadingBottomSheetProps {
  /**
   * Only fills the subtitle's text; no price is derived from it.
   */
  messageCount: number;
  /**
   * Drawn struck through, and only while discountPercent is above 0.
   */
  originalPrice: number;
  /**
   * The large figure, with or without a discount, so it has to carry the full price when
   * discountPercent is 0. Given 100, 80 and 20, the sheet shows "20% OFF", a struck "100 keps" and
   * "80 keps"; the three must agree before they get here.
   */
  discountedPrice: number;
  /** 0: there is only one price. */
  discountPercent: number;
  /**
   * Goes to the button that buys, as isBusy. The one that declines doesn't depend on it.
   */
  isPurchasing?: boolean;
  onPurchase: () => void;
  onNotNow: () => void;
}

/** Offers to go on, in the middle of what can be read so far. */
export function KeepReadingBottomSheet({
  messageCount,
  originalPrice,
  discountedPrice,
  discountPercent,
  isPurchasing = false,
  onPurchase,
  onNotNow,
}: KeepReadingBottomSheetProps) {
  const { t } = useTranslation();
  // The offer hangs on a comparison, which yields false for 0. The bare number would be rendered
  // as text outside a Text component, which React Native refuses.
  return (
    <View style={styles.sheet}>
      <Typography variant="heading2" role="heading">
        {t('story.keepReading.title')}
      </Typography>
      <Typography variant="caption" color={colors.white[60]} style={styles.subtitle}>
        {t('story.keepReading.subtitle', { messageCount })}
      </Typography>
      <View style={styles.row}>
        <View style={styles.prices}>
          {discountPercent > 0 && (
            <View style={styles.offer}>
              <Tag style={styles.tag}>{`${discountPercent}% OFF`}</Tag>
              <Typography variant="smallCaption" color={colors.white[40]} style={styles.struck}>
                {`${originalPrice} keps`}
              </Typography>
            </View>
          )}
          <Typography variant="heading3">{`${discountedPrice} keps`}</Typography>
        </View>
        <Radius20Button
          testID="keep-reading-continue-button"
          isBusy={isPurchasing}
          backgroundColor={colors.primary.pink}
          onPress={onPurchase}
          style={styles.buy}
        >
          {t('story.keepReading.continue')}
        </Radius20Button>
      </View>
      <Radius20Button
        backgroundColor="transparent"
        textColor={colors.white[60]}
        textVariant="button2"
        onPress={onNotNow}
        style={styles.notNow}
      >
        {t('story.keepReading.notNow')}
      </Radius20Button>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 12, paddingHorizontal: 16 },
  subtitle: { marginTop: 4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    marginTop: 20,
  },
  prices: { gap: 4 },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  tag: { backgroundColor: colors.primary.pink },
  struck: { textDecorationLine: 'line-through' },
  buy: { minWidth: 160, minHeight: 46 },
  notNow: { minHeight: 44, marginTop: 8 },
});
