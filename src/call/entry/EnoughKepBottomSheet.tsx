/*
 * Turns the user's balance into call time and offers the step that fits it. One comparison with
 * the entry price chooses the heading, the captions, the button's label and where the button
 * leads: into the call, or to the shop. The balance comes from the wallet query, so the sheet
 * changes by itself when that does.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { CallPicture } from '@/call/CallPicture';
import { MidNightCallUtil } from '@/call/MidNightCallUtil';
import type { Conversation } from '@/chat/conversationRecords';
import { CONSTANTS } from '@/core/constants';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { IcCallFill24 } from '@/design/icons/call';
import { Typography } from '@/design/Typography';
import { CurrencyAmount } from '@/wallet/CurrencyAmount';
import { usePoint } from '@/wallet/pointQueries';

import { PriceBlock } from './PriceBlock';

interface EnoughKepBottomSheetProps {
  conversation: Conversation;
  /**
   * Called by both buttons, and after the navigation when the main one is pressed.
   */
  onClose: () => void;
}

/** How long the user's keps let them talk, and the way into the call or to more keps. */
export function EnoughKepBottomSheet({ conversation, onClose }: EnoughKepBottomSheetProps) {
  const { t } = useTranslation();
  const { id, chat } = conversation;
  // Until the balance has loaded it counts as 0, so the sheet may first appear in its form for too
  // few keps.
  const balance = usePoint().data?.item.current_amount ?? 0;
  // A balance of exactly the entry price is enough.
  const isEnough = balance >= CONSTANTS.MIDNIGHT_CALL_ENTRY_KEP;
  // Worked out even when the balance is too small to enter, so the card can show a time that
  // cannot be used yet. The lower bound keeps a negative time off the screen.
  const seconds = Math.max(0, MidNightCallUtil.getSecondsFromKeps(balance));
  // `as const` keeps the exact translation keys in the type instead of widening them to `string`.
  // The keys also serve as React keys below, so the two in a pair must differ.
  const captions = isEnough
    ? (['midnightCall.kepsConvertedToCallTime', 'midnightCall.timeCountsWhenSpeaking'] as const)
    : (['midnightCall.limitedTime120KepsPerMinute', 'midnightCall.kepsTurnIntoCallTime'] as const);

  // The choice is made from the balance at the last render, the same one that gave the button its
  // label, so the label and the destination agree.
  function onPressActionButton() {
    if (isEnough) {
      router.push({ pathname: SCREENS.MIDNIGHT_CALLING, params: { conversationId: id } });
    } else router.push(SCREENS.SHOP);
    onClose();
  }

  // The price per second is built from the constant, but the old price and the discount are fixed
  // translations. Whoever changes the constant has to bring those texts into line.
  return (
    <View style={styles.sheet}>
      <CallPicture profiles={chat.media.profiles} size={72} />
      <Typography variant="heading2" role="heading" align="center">
        {isEnough
          ? t('midnightCall.startMidnightCallWith', { characterName: chat.name })
          : t('midnightCall.notEnoughKepsToStart')}
      </Typography>
      {captions.map((caption) => (
        <Typography key={caption} variant="caption" align="center" color={colors.white[60]}>
          {t(caption)}
        </Typography>
      ))}
      <View style={styles.card}>
        <View style={styles.title}>
          <IcCallFill24 size={16} color={colors.white[60]} />
          <Typography variant="caption" color={colors.white[60]} style={styles.shrink}>
            {t('midnightCall.youCanCallUpTo')}
          </Typography>
          <View style={styles.balance}>
            <CurrencyAmount amount={balance} iconSize={14} textVariant="button2" />
          </View>
        </View>
        <Typography variant="heading1">{MidNightCallUtil.convertSecondsToMMSS(seconds)}</Typography>
      </View>
      <View style={styles.action}>
        <PriceBlock
          oldPrice={t('midnightCall.fiveKeps')}
          discount={t('midnightCall.sixtyPercentOff')}
          price={`${CONSTANTS.MIDNIGHT_CALL_KEP_PER_SEC} kep`}
          unit={t('midnightCall.perSec')}
        />
        <Radius20Button
          backgroundColor={colors.primary.pink}
          borderRadius={100}
          onPress={onPressActionButton}
          style={styles.button}
        >
          {t(isEnough ? 'midnightCall.callNow' : 'midnightCall.getMoreKeps')}
        </Radius20Button>
      </View>
      <Radius20Button
        testID="midnight-call-enough-kep-not-now"
        backgroundColor="transparent"
        textColor={colors.white[60]}
        textVariant="button2"
        onPress={onClose}
      >
        {t('midnightCall.notNow')}
      </Radius20Button>
    </View>
  );
}

/**
 * The automatic start margin pushes the balance to the far end of the title row, and `shrink` lets
 * a long caption give way to it.
 */
const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: 12, paddingTop: 8, paddingHorizontal: 16 },
  card: {
    alignSelf: 'stretch',
    gap: 8,
    marginTop: 4,
    padding: 16,
    borderRadius: 16,
    backgroundColor: colors.white[5],
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
  balance: {
    marginStart: 'auto',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 100,
    backgroundColor: colors.primary.pink,
  },
  action: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginTop: 4,
  },
  button: { flexGrow: 1, flexShrink: 1, minHeight: 48 },
});
