/*
 * Offers the two ways to go on after a prize: collect it, or pay tickets for a multiplier spin.
 * The parent does the work and reports it through isBusy, which blocks both buttons. The component
 * itself remembers only which button was pressed, so that the spinner appears on that one.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { Typography } from '@/design/Typography';
import { CurrencyCode } from '@/wallet/currencyRecords';
import { usePoint } from '@/wallet/pointQueries';

import type { Game } from './gameRecords';
import { costOf, getMultiplierStep } from './gameRules';
import { TicketButton } from './TicketButton';

interface ChoiceSheetContentProps {
  /**
   * May be absent, in which case costOf is asked without a step.
   */
  game?: Game;
  /**
   * Set by the parent for either action, so it alone can't tell which one is running.
   */
  isBusy: boolean;
  onCollect: () => void;
  onMultiply: () => void;
}

/** Take the prize, or play on for more. */
export function ChoiceSheetContent({
  game,
  isBusy,
  onCollect,
  onMultiply,
}: ChoiceSheetContentProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // Counts as zero until the balance has loaded, so a spin that costs tickets can't be started
  // before then.
  const tickets = usePoint(CurrencyCode.EVENT_TICKET).data?.item.current_amount ?? 0;
  // The price belongs to the multiplier step of this game. With a cost of 3, two tickets leave the
  // button disabled and three enable it.
  const cost = costOf(game?.steps && getMultiplierStep(game.steps));
  // Never cleared, as it has an effect only together with isBusy and the next press overwrites it.
  const [choice, setChoice] = useState<'collect' | 'multiply'>();

  return (
    <View style={[styles.body, { paddingBottom: bottom + 16 }]}>
      <Typography variant="heading2" align="center" role="heading">
        {t('christmasRoulette.collectOrMultiply')}
      </Typography>
      <Typography variant="caption" align="center" color={colors.white[60]}>
        {t('christmasRoulette.multiplierDescription')}
      </Typography>
      <View style={styles.buttons}>
        <TicketButton
          testID="roulette-spin-multiplier-button"
          label={t('christmasRoulette.spinMultiplier')}
          cost={cost}
          disabled={isBusy || tickets < cost}
          isWaiting={isBusy && choice === 'multiply'}
          onPress={() => {
            // Noted before the parent is called, so the spinner has its place as soon as isBusy
            // turns true.
            setChoice('multiply');
            onMultiply();
          }}
        />
        <Touchable
          testID="roulette-spin-collect-button"
          disabled={isBusy}
          onPress={() => {
            // The collect button also dims when the multiplier was chosen, but shows its spinner
            // only for its own press.
            setChoice('collect');
            onCollect();
          }}
          style={[styles.collect, isBusy && styles.waiting]}
        >
          {isBusy && choice === 'collect' ? (
            <ActivityIndicator size="small" color={colors.white[100]} />
          ) : (
            <Typography variant="button1" align="center">
              {t('christmasRoulette.collectReward')}
            </Typography>
          )}
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12, paddingHorizontal: 16, paddingTop: 8 },
  buttons: { gap: 8, marginTop: 12 },
  collect: { minHeight: 46, justifyContent: 'center' },
  waiting: { opacity: 0.5 },
});
