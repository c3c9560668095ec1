/*
 * Lets the user build up an amount of keps from preset steps, up to their balance. The balance
 * comes from the point query, while the amount is local state that the steps raise and the reset
 * button sets back to 0. Two common steps show first, and a third button swaps them for a
 * scrolling row with the full range.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcCloseOutline24 } from '@/design/icons/close';
import { SvgIcKepFill20 } from '@/design/icons/kep';
import { IcPlusOutline24 } from '@/design/icons/plus';
import { LtrHorizontalScrollView } from '@/design/tabs/LtrHorizontalScrollView';
import { Typography } from '@/design/Typography';
import { usePoint } from '@/wallet/pointQueries';

/**
 * The full row, shown once "all" has been pressed. The short row names its 100 and 1000 itself, so
 * a change here doesn't reach it.
 */
const STEPS = [100, 200, 300, 400, 500, 600, 700, 800, 900, 1000];

/** Picks how many keps a creator is to get. Nothing opens it yet. */
export function GiftBottomSheet() {
  const { data } = usePoint();
  // Counts as 0 until the query has data, and with a cap of 0 no step adds anything.
  const balance = data?.item.current_amount ?? 0;
  const [amount, setAmount] = useState(0);
  // Goes from false to true only, so the full row stays for as long as the component is mounted.
  const [showsAll, setShowsAll] = useState(false);
  // Steps add up and stop at the balance: with 250 keps, three presses on 100 give 100, 200 and
  // then 250.
  const add = (step: number) => setAmount(Math.min(amount + step, balance));

  return (
    <View style={styles.sheet}>
      <Typography variant="heading2" role="heading">
        Send keps to creators
      </Typography>
      <Typography variant="body1" color={colors.white[80]}>
        {'You can send up to '}
        <Typography variant="body1" color={colors.primary.pink}>
          {balance.toLocaleString()}
        </Typography>
        {' keps'}
      </Typography>
      <View style={styles.amount}>
        <SvgIcKepFill20 color={colors.primary.pink} />
        <Typography variant="heading3" color={colors.primary.pink} style={styles.number}>
          {amount.toLocaleString()}
        </Typography>
        {amount > 0 && (
          <Touchable aria-label="Reset" onPress={() => setAmount(0)} hitSlop={12}>
            <IcCloseOutline24 size={20} color={colors.white[60]} />
          </Touchable>
        )}
      </View>
      {showsAll ? (
        <LtrHorizontalScrollView
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.steps}
        >
          {STEPS.map((step) => (
            <Step key={step} label={String(step)} onPress={() => add(step)} />
          ))}
        </LtrHorizontalScrollView>
      ) : (
        <View style={[styles.steps, styles.few]}>
          <Step label="100" onPress={() => add(100)} />
          <Step label="1000" onPress={() => add(1000)} />
          <Step label="all" onPress={() => setShowsAll(true)} />
        </View>
      )}
    </View>
  );
}

/**
 * Knows nothing of amounts, only a label and a press, which is why it can also draw the "all"
 * button. The touch area grows upwards and downwards but not sideways, where the next step is only
 * 8 away.
 */
function Step({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} hitSlop={{ top: 6, bottom: 6 }} style={styles.step}>
      <IcPlusOutline24 size={14} />
      <Typography variant="button2">{label}</Typography>
    </Touchable>
  );
}

/**
 * `few` is applied on top of `steps` and pushes the short row to the end of the line.
 */
const styles = StyleSheet.create({
  sheet: { gap: 12, padding: 16 },
  amount: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.white[10],
  },
  number: { flex: 1 },
  steps: { flexDirection: 'row', gap: 8 },
  few: { justifyContent: 'flex-end' },
  step: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 100,
    backgroundColor: colors.white[10],
  },
});
