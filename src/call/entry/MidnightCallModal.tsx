/*
 * Shows a card that offers a midnight call with the character's picture and two answers, and
 * vibrates when it appears. The answers go straight to the callbacks; the card neither navigates
 * nor hides itself, so its owner must do both.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CallPicture } from '@/call/CallPicture';
import { useTranslation } from '@/core/i18n/useTranslation';
import type { MediaProfile } from '@/core/records';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { Typography } from '@/design/Typography';
import { haptics } from '@/platform/haptics';

/** Like a telephone that rings three times: pause, buzz, pause, and so on, in milliseconds. */
const RING = [0, 200, 600, 200, 600, 200];

interface MidnightCallModalProps {
  /** The character's. */
  profiles?: MediaProfile[];
  onPressCallNow: () => void;
  onPressNotNow: () => void;
  style?: StyleProp<ViewStyle>;
}

export function MidnightCallModal({
  profiles,
  onPressCallNow,
  onPressNotNow,
  style,
}: MidnightCallModalProps) {
  const { t } = useTranslation();
  // The empty list rings on mounting and keeps later renders from ringing again. What vibrate
  // returns becomes the effect's cleanup, so braces around the body would drop it. The whole ring
  // lasts 200 + 600 + 200 + 600 + 200 = 1800 ms.
  useEffect(() => haptics.vibrate(RING), []);

  return (
    <View style={[styles.card, style]}>
      <CallPicture profiles={profiles} size={96} />
      <Typography variant="heading3" role="heading" align="center">
        {t('midnightCall.readyForMidnightCall')}
      </Typography>
      <Radius20Button
        backgroundColor={colors.primary.pink}
        onPress={onPressCallNow}
        style={styles.button}
      >
        {t('midnightCall.freeForOneMinute')}
      </Radius20Button>
      <Radius20Button
        backgroundColor="transparent"
        textColor={colors.white[60]}
        textVariant="button2"
        onPress={onPressNotNow}
      >
        {t('midnightCall.notNow')}
      </Radius20Button>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 12,
    paddingTop: 24,
    paddingBottom: 8,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: colors.gray[6],
  },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
