/*
 * Counts down to midnight once a second, shows the hours in which calls are open, and goes back by
 * itself when the wait is over. The chat id from the route only fills in the partner; the
 * countdown runs without it. The header, the button and the timer all leave through goBack, but
 * the timer hands it to the mark taken on mount.
 */
import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CallHeader } from '@/call/CallHeader';
import { CallPartner } from '@/call/CallPartner';
import { MidNightCallUtil } from '@/call/MidNightCallUtil';
import { CONSTANTS } from '@/core/constants';
import { useTranslation } from '@/core/i18n/useTranslation';
import { markHere } from '@/core/navigation/here';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { Typography } from '@/design/Typography';
import { useRankedChatDetail } from '@/discovery/rankedChatQueries';

const { calculateTimeToMidnight, convertHH24to12, convertSecondsToHHMM } = MidNightCallUtil;

/** Their texts name the hours without the half of the day. */
const WITH_24_HOURS = ['sv', 'it'];

const goBack = () => router.back();

/** Says when one can call, and goes when one can. */
export function MidNightCallWaitingTemplate() {
  const { t, currentLanguage } = useTranslation();
  const { chatId = '' } = useLocalSearchParams<{ chatId?: string }>();
  const chat = useRankedChatDetail(chatId).data?.item;
  // The function form runs the calculation on the first render only, and gives the countdown a
  // value before the first tick a second later.
  const [seconds, setSeconds] = useState(() => calculateTimeToMidnight());

  useEffect(() => {
    const here = markHere();
    const timer = setInterval(() => {
      const left = calculateTimeToMidnight();
      setSeconds(left);
      // The wait goes on only while seconds are left and calls aren't available. At 0 the page
      // leaves even if the availability check still says no, and once that check says yes it
      // leaves whatever number is left.
      if (left > 0 && !MidNightCallUtil.isMidnightCallTimeAvailable()) return;
      // Stopped before leaving, so that goBack is handed over once and not again with each further
      // second.
      clearInterval(timer);
      here.whenBack(goBack);
    }, 1000);
    return () => clearInterval(timer);
  }, []);

  // In Swedish and Italian an hour such as 22 goes into the text as 22; the other languages get
  // what convertHH24to12 makes of it.
  const hour = WITH_24_HOURS.includes(currentLanguage) ? (value: number) => value : convertHH24to12;

  return (
    <>
      <CallHeader title={t('midnightCall.midnightCall')} hasBetaTag onPressBack={goBack} />
      <CallPartner chat={chat} profiles={chat?.chat_media.profiles} />
      <View style={styles.foot}>
        <Typography variant="body1" align="center">
          {t('midnightCall.opensIn')}{' '}
          <Typography variant="listCell">{convertSecondsToHHMM(seconds)}</Typography>
        </Typography>
        <Typography variant="caption" align="center" color={colors.white[60]}>
          {t('midnightCall.availableFromTo', {
            start: hour(CONSTANTS.MIDNIGHT_CALL_ENTER_START_HOUR),
            end: hour(CONSTANTS.MIDNIGHT_CALL_ENTER_UNTIL_HOUR),
          })}
        </Typography>
        <Radius20Button
          backgroundColor={colors.white[100]}
          textColor={colors.black[100]}
          borderRadius={100}
          onPress={goBack}
          style={styles.button}
        >
          {t('midnightCall.gotIt')}
        </Radius20Button>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  foot: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
  button: { minHeight: 48, marginTop: 12 },
});
