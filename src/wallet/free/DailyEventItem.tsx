/*
 * Draws one day of a daily event as a circle with its keps and the day's name below. Being claimed
 * outranks being today: it sets the red fill and adds the check mark.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { IcCompleted2Fill16 } from '@/design/icons/check';
import { Typography } from '@/design/Typography';

interface DailyEventItemProps {
  day: string;
  keps: number;
  isToday: boolean;
  isClaimed: boolean;
}

export function DailyEventItem({ day, keps, isToday, isClaimed }: DailyEventItemProps) {
  // Used only while the day is unclaimed; today gets the stronger tint.
  const fill = isToday ? colors.white[20] : colors.white[5];

  return (
    <View style={styles.day}>
      <View style={[styles.circle, { backgroundColor: isClaimed ? colors.iap.red : fill }]}>
        <Typography
          variant="button2"
          color={isClaimed || isToday ? colors.white[100] : colors.white[40]}
        >
          {keps}
        </Typography>
        {isClaimed && <IcCompleted2Fill16 size={12} style={styles.check} />}
      </View>
      <Typography variant="smallCaption" align="center" color={colors.white[60]}>
        {day}
      </Typography>
    </View>
  );
}

/**
 * The radius is half of 34, which makes the square a circle, so the three numbers must change
 * together. Days may shrink to fit a row.
 */
const styles = StyleSheet.create({
  day: { flexShrink: 1, alignItems: 'center', gap: 4 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 34,
    height: 34,
    borderRadius: 17,
  },
  check: { position: 'absolute', bottom: 0, end: 0 },
});
