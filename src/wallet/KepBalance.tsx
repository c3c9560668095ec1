import { router } from 'expo-router';
import { StyleSheet } from 'react-native';

import { useAuthMe } from '@/core/auth/authQueries';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';

import { CurrencyAmount } from './CurrencyAmount';
import { usePoint } from './pointQueries';

interface KepBalanceProps {
  /** Handed on to the shop: the chat that the user comes from. */
  chatId?: string;
  tags?: string[];
}

/** The user's keps in a header, which lead to the shop. Some never pay, and see none. */
export function KepBalance(params: KepBalanceProps) {
  const { t } = useTranslation();
  const { data: user } = useAuthMe();
  const { data: balance } = usePoint();
  if (user?.is_free) return null;
  return (
    <Touchable
      hitSlop={8}
      aria-label={t('shop.title')}
      onPress={() => router.push({ pathname: SCREENS.SHOP, params: { ...params } })}
      style={styles.badge}
    >
      <CurrencyAmount
        amount={balance?.item.current_amount}
        color={colors.primary.red}
        iconSize={14}
        textVariant="button2"
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  badge: {
    justifyContent: 'center',
    height: 28,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: '#FF008A33',
  },
});
