/*
 * Shows the used and the total call time, and colours the used part once little is left. It keeps
 * no timer: the figures move when the owner passes new seconds.
 */
import { StyleSheet, View } from 'react-native';

import type { CallTime } from '@/call/engine/callTime';
import { CONSTANTS } from '@/core/constants';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

const twoDigits = (value: number) => String(value).padStart(2, '0');

/**
 * Expects whole seconds, as a fraction would show up in the last part. 3725 splits into 1, 2 and 5
 * and gives "01:02:05".
 */
export const formatTime = (seconds: number): string =>
  [Math.floor(seconds / 3600), Math.floor((seconds % 3600) / 60), seconds % 60]
    .map(twoDigits)
    .join(':');

/** The time used, of the time there is. */
export function CallClock({ usageTime, totalChargeTime }: CallTime) {
  // The remainder is compared as seconds. Being equal to the limit already warns, and so does a
  // usage past the total, where the remainder is negative.
  const isLittle = totalChargeTime - usageTime <= CONSTANTS.MIDNIGHT_CALL_ENTRY_KEP;
  return (
    <View style={styles.row}>
      <Typography
        testID="call-used"
        variant="heading3"
        color={isLittle ? colors.midnightCall.chargeWarning : undefined}
        style={styles.figure}
      >
        {formatTime(usageTime)}
      </Typography>
      <Typography variant="heading3" color={colors.white[40]}>
        /
      </Typography>
      <Typography variant="heading3" color={colors.white[40]} style={styles.figure}>
        {formatTime(totalChargeTime)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  figure: { fontVariant: ['tabular-nums'] },
});
