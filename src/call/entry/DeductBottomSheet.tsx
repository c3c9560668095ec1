/*
 * Lays out an offer for a call: the character's picture and name, the terms, the price and two
 * buttons. It keeps no state and works nothing out; both choices go straight to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { Typography } from '@/design/Typography';

import { PriceBlock } from './PriceBlock';

/**
 * Every figure shown comes from the translations, so a change of price has to be made in those
 * texts and not through a prop.
 */
interface DeductBottomSheetProps {
  characterName: string;
  /** A whole address. */
  characterImg?: string;
  /**
   * The sheet neither navigates nor closes itself, so the caller has to do both.
   */
  onPressCall: () => void;
  onPressNotNow: () => void;
}

/** The price of a call that is sold in pieces of ten seconds. */
export function DeductBottomSheet({
  characterName,
  characterImg,
  onPressCall,
  onPressNotNow,
}: DeductBottomSheetProps) {
  const { t } = useTranslation();
  // Without a picture the heading moves to the top, as no placeholder keeps its room.
  return (
    <View style={styles.sheet}>
      {characterImg && <ProfileImgLoadingComponent size={72} url={characterImg} />}
      <Typography variant="heading2" role="heading" align="center">
        {t('midnightCall.startMidnightCallWith', { characterName })}
      </Typography>
      <Typography variant="caption" align="center" color={colors.white[60]}>
        {t('midnightCall.limitedTimeOffer20Keps')}
      </Typography>
      <Typography variant="caption" align="center" color={colors.white[60]}>
        {t('midnightCall.timeDeductedWhileSpeaking')}
      </Typography>
      <View style={styles.action}>
        <PriceBlock
          oldPrice={t('midnightCall.fortyKeps')}
          discount={t('midnightCall.fiftyPercentOff')}
          price={t('midnightCall.twentyKeps')}
        />
        <Radius20Button
          backgroundColor={colors.primary.pink}
          borderRadius={100}
          onPress={onPressCall}
          style={styles.button}
        >
          {t('midnightCall.callNow')}
        </Radius20Button>
      </View>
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

/**
 * The sheet centres its children, so the action row has to stretch to get the full width; the
 * button then takes what the price block leaves.
 */
const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: 12, paddingTop: 8, paddingHorizontal: 16 },
  action: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 16 },
  button: { flexGrow: 1, flexShrink: 1, minHeight: 48 },
});
