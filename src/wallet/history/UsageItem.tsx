/*
 * Draws one history entry: title and signed amount on the first line, time and any expiry on the
 * second. The sign is split from the amount, so the number is formatted without it and the
 * currency label receives the plain count.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { formatAmount } from '@/design/format/formatNumber';
import { Typography } from '@/design/Typography';
import { clock } from '@/platform/clock';
import { getCurrencyLabel } from '@/wallet/currency';

import { expiryLabel } from './expiryLabel';

interface UsageItemProps {
  title: string;
  /** Positive is credited, negative is spent. */
  usagePoint: number;
  createdAt: string;
  /**
   * Without a date the entry shows no expiry text.
   */
  expiredAt?: string | null;
  currencyCode?: string;
}

/**
 * Keyed by `Math.sign` as text: -30 gives '-1', hence '-' before the formatted 30. Zero gets no
 * sign, and shares the muted colour of spent amounts.
 */
const SIGNS = { '1': '+', '-1': '-', '0': '' };

export function UsageItem({
  title,
  usagePoint,
  createdAt,
  expiredAt,
  currencyCode,
}: UsageItemProps) {
  const { t, currentLanguage } = useTranslation();
  const amount = Math.abs(usagePoint);
  const sign = SIGNS[`${Math.sign(usagePoint)}` as keyof typeof SIGNS];
  // The time is read on each render; nothing here runs a timer, so the remaining time changes when
  // the entry is drawn again.
  const expiry = expiryLabel(expiredAt, clock.now(), t);

  return (
    <View style={styles.entry}>
      <View style={styles.line}>
        <Typography variant="body1" style={styles.title}>
          {title}
        </Typography>
        <Typography variant="body1" color={usagePoint > 0 ? colors.iap.red : colors.white[60]}>
          {`${sign}${formatAmount(amount, currentLanguage)} ${getCurrencyLabel(t, currencyCode, amount)}`}
        </Typography>
      </View>
      <View style={styles.line}>
        <Typography variant="caption" color={colors.white[40]} style={styles.title}>
          {dayjs(createdAt).format('YYYY-MM-DD HH:mm:ss')}
        </Typography>
        {expiry && (
          <Typography
            variant="caption"
            color={expiry.isExpired ? colors.white[40] : colors.state.highlight}
          >
            {expiry.text}
          </Typography>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: {
    gap: 4,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 10,
    backgroundColor: colors.white[5],
  },
  line: { flexDirection: 'row', gap: 12 },
  title: { flex: 1 },
});
