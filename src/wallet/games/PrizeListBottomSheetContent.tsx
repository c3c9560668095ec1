/*
 * Lists what each tier pays: one row per tier with its symbol three times, an equals sign and the
 * amount in keps. Rows follow TIERS, so they stand in the order of the symbols on a reel, and
 * amounts come from TIER_TO_REWARD_MAP. A new tier gets its row by itself, but needs an entry in
 * that map and a picture.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { formatAmount } from '@/design/format/formatNumber';
import { SvgIcKepFill20 } from '@/design/icons/kep';
import { Typography } from '@/design/Typography';

import { TIER_TO_REWARD_MAP } from './gameRules';
import { GameSymbol, TIERS } from './GameSymbol';

/**
 * Only the count matters here; the numbers serve as keys.
 */
const REELS = [1, 2, 3];

export function PrizeListBottomSheetContent() {
  const { t, currentLanguage } = useTranslation();
  return (
    <View style={styles.body}>
      <View>
        <Typography variant="heading2" align="center" role="heading">
          {t('christmasRoulette.prizeListTitle')}
        </Typography>
        <Typography variant="heading2" align="center">
          {t('christmasRoulette.prizeListSubtitle')}
        </Typography>
      </View>
      <Typography variant="caption" align="center" color={colors.white[60]}>
        {t('christmasRoulette.prizeListDescription')}
      </Typography>
      <View style={styles.prizes}>
        {TIERS.map((tier) => (
          <View key={tier} style={styles.row}>
            {REELS.map((reel) => (
              <GameSymbol key={reel} tier={tier} size={40} />
            ))}
            <Typography variant="body1" color={colors.white[60]} style={styles.equals}>
              =
            </Typography>
            <View style={styles.prize}>
              <SvgIcKepFill20 size={20} color={colors.primary.pink} />
              <Typography variant="button1">
                {formatAmount(TIER_TO_REWARD_MAP[tier], currentLanguage)}
              </Typography>
            </View>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Rows are centred one by one, so a wider amount would push its symbols sideways. The minimum
 * width of prize keeps rows with short amounts in line.
 */
const styles = StyleSheet.create({
  body: { gap: 12, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 8 },
  prizes: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  equals: { marginHorizontal: 4 },
  prize: { flexDirection: 'row', alignItems: 'center', gap: 6, minWidth: 72 },
});
