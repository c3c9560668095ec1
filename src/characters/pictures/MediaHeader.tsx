/*
 * Lays out a back button and the user's balance in one row, with a press on the balance pushing
 * the shop screen. The balance comes from the shared point query, so this header takes no amount
 * from its parent.
 */
import { router } from 'expo-router';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { CurrencyAmount } from '@/wallet/CurrencyAmount';
import { usePoint } from '@/wallet/pointQueries';

interface MediaHeaderProps {
  /**
   * Handed on to BackButtonHeader as it is, undefined included, like isClose below.
   */
  onPressBack?: () => void;
  isClose?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Back at its start, and at its end the balance, which leads to the shop. */
export function MediaHeader({ onPressBack, isClose, style }: MediaHeaderProps) {
  // Undefined until the query has data; CurrencyAmount gets it in that state too, so the way to
  // the shop is there from the start.
  const balance = usePoint().data?.item.current_amount;
  return (
    <View style={[styles.header, style]}>
      <BackButtonHeader onPressBack={onPressBack} isClose={isClose} />
      <Touchable style={styles.balance} onPress={() => router.push(SCREENS.SHOP)}>
        <CurrencyAmount amount={balance} iconSize={16} textVariant="button2" />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingEnd: 16,
  },
  balance: {
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 100,
    backgroundColor: colors.white[10],
  },
});
