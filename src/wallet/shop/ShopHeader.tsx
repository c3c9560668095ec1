/*
 * Draws the shop's top bar with the way back, the title, two balances and a button that restores
 * purchases. The balances come from two separate queries but go through the same Balance
 * component, so each can wait and appear by itself. The restore button keeps its own running
 * state, and a restore in progress changes nothing else in the bar.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { markHere } from '@/core/navigation/here';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcAngleLeftOutline24 } from '@/design/icons/angle';
import { IcRefreshOutline24 } from '@/design/icons/refresh';
import { showToast } from '@/design/toasts/toast';
import { Typography } from '@/design/Typography';
import { getCurrencyBalanceAmount } from '@/wallet/currency';
import { CurrencyAmount } from '@/wallet/CurrencyAmount';
import { CurrencyCode } from '@/wallet/currencyRecords';
import { usePoint, usePointBalances } from '@/wallet/pointQueries';
import { restorePurchaseAndFinish } from '@/wallet/purchases/purchaseIAP';

export function ShopHeader({ title }: { title?: string }) {
  const { t } = useTranslation();
  // Undefined until the query has data, and passed on like that, so Balance can tell a missing
  // amount from 0.
  const keps = usePoint().data?.item.current_amount;
  // The message balance is looked up only once this list is there; until then the && passes
  // undefined on. An empty list counts as there and is looked up as usual.
  const balances = usePointBalances().data?.items;

  return (
    <View style={styles.header}>
      <Touchable aria-label={t('common.back')} onPress={() => router.back()} style={styles.button}>
        <IcAngleLeftOutline24 />
      </Touchable>
      <Typography variant="heading3" role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Typography>
      <Balance currencyCode={CurrencyCode.KEP} amount={keps} />
      <Balance
        currencyCode={CurrencyCode.MESSAGE}
        amount={balances && getCurrencyBalanceAmount(balances, CurrencyCode.MESSAGE)}
      />
      <RestoreButton />
    </View>
  );
}

function RestoreButton() {
  const { t } = useTranslation();
  // Disables the button and swaps its icon for a spinner, so a second tap can't start another
  // restore beside the first.
  const [isRunning, setIsRunning] = useState(false);

  async function restore() {
    setIsRunning(true);
    // Taken before the wait, so that it stands for the user who tapped. Taken afterwards it would
    // stand for whoever is signed in by then, and the check below would prove nothing.
    const here = markHere();
    const isRestored = await restorePurchaseAndFinish();
    // Lowered before the user is checked, so the button comes back even when no toast is shown.
    setIsRunning(false);
    here.ifSameUser(() =>
      showToast(
        isRestored
          ? { type: 'customSuccessToast', text1: t('shop.purchasesRestored') }
          : { type: 'customErrorToast', text1: t('shop.purchaseError.serviceError') },
      ),
    );
  }

  return (
    <Touchable
      aria-label={t('shop.restorePurchases')}
      disabled={isRunning}
      hitSlop={20}
      onPress={() => void restore()}
    >
      {isRunning ? (
        <ActivityIndicator size={20} color={colors.white[60]} />
      ) : (
        <IcRefreshOutline24 size={20} />
      )}
    </Touchable>
  );
}

interface BalanceProps {
  currencyCode: CurrencyCode;
  /** Absent until it is known: a balance that can't be read now is not 0. */
  amount?: number;
}

/**
 * The spinner depends on undefined and not on a falsy amount, so a balance of 0 is shown as a
 * plain 0 without one.
 */
function Balance({ currencyCode, amount }: BalanceProps) {
  return (
    <View style={styles.balance} testID={`shop-balance-${currencyCode}`}>
      <CurrencyAmount
        currencyCode={currencyCode}
        amount={amount}
        iconSize={16}
        textVariant="button1"
      />
      {amount === undefined && <ActivityIndicator size={14} color={colors.white[60]} />}
    </View>
  );
}

/**
 * The title takes the width that is left and is held to one line, so a long one is cut short and
 * doesn't push the balances out.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingStart: 4,
    paddingEnd: 16,
  },
  button: { padding: 10 },
  title: { flex: 1, marginStart: -8 },
  balance: { flexDirection: 'row', alignItems: 'center' },
});
