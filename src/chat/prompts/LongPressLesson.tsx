/*
 * Shows a bottom sheet with the long-press demonstration when a conversation reaches a set number
 * of sent messages. The caller passes the count; a stored flag tells whether the lesson was
 * already acknowledged. The flag's key names no conversation, so an acknowledgement in one holds
 * for all of them. Both the button and a tap on the background set it.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { usePlainStorageState } from '@/design/storedState/usePlainStorageState';
import { Typography } from '@/design/Typography';

import { LongPressAnimation } from './LongPressAnimation';

/** By then there is something to rewind. */
const DUE_AT = 8;

const points = [
  'onboardingBottomSheet.rewindStory',
  'onboardingBottomSheet.editOrDelete',
  'onboardingBottomSheet.reportOrRate',
  'onboardingBottomSheet.craftPerfectRomance',
] as const;

/** Teaches, until it was confirmed once, that messages can be held down. */
export function LongPressLesson({ count }: { count: number }) {
  const { t } = useTranslation();
  // Undefined stands for "not yet acknowledged", which is why loading has to be told apart from it
  // below.
  const [isKnown, setKnown, isLoading] = usePlainStorageState({
    storageKeyName: 'isLongpressOnboardingOpened',
    initialValue: undefined,
  });
  const sheet = useBottomSheetV2({ isHandle: true, onPressBackground: () => setKnown('true') });
  // The count must match exactly: 7 is too early, 8 opens the sheet, and at 9 the lesson is no
  // longer due. A sheet that is already open isn't closed by that.
  const isDue = !isLoading && isKnown === undefined && count === DUE_AT;
  // An effect event keeps openSheet out of the dependencies, so a render that brings a new
  // function doesn't open the sheet again.
  const open = useEffectEvent(sheet.openSheet);
  useEffect(() => {
    if (isDue) open();
  }, [isDue]);

  function finish() {
    setKnown('true');
    void sheet.closeSheet();
  }

  return sheet.renderBottomSheet({
    children: (
      <View style={styles.sheet}>
        <Typography variant="heading2" role="heading">
          {t('onboardingBottomSheet.pressAndHold')}
        </Typography>
        <View>
          {points.map((point) => (
            <Typography key={point} variant="body2" color={colors.white[60]}>
              {t(point)}
            </Typography>
          ))}
        </View>
        <LongPressAnimation />
        <Radius20Button
          testID="chat-longpress-onboarding-got-it"
          backgroundColor={colors.white[100]}
          textColor={colors.black[100]}
          onPress={finish}
        >
          {t('onboardingBottomSheet.gotIt')}
        </Radius20Button>
      </View>
    ),
  });
}

const styles = StyleSheet.create({
  sheet: { gap: 8, paddingTop: 8, paddingHorizontal: 16 },
});
