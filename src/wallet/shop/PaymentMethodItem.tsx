/*
 * Renders one payment option as a radio row with its icon, label, bonus and check mark. The row
 * keeps no choice of its own: a press hands its option to setValue, and the row looks chosen once
 * the parent passes that option back as value. The bonus comes from the option's own promotions,
 * and the pack's best promotion only says which of them to prefer.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import type { TranslationKey } from '@/core/i18n/catalogues';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { CheckBox } from '@/design/controls/CheckBox';
import { Tag } from '@/design/controls/Tag';
import { Typography } from '@/design/Typography';
import type { PaymentOption, ProductPromotion } from '@/wallet/products/productRecords';

import { BonusTicket } from './BonusTicket';
import { PaymentIcon } from './PaymentIcon';

/**
 * Keyed by the provider's string value. A provider without an entry yields undefined, and its row
 * has no second line.
 */
const hints: Partial<Record<string, TranslationKey>> = {
  apple: 'shop.appleGiftcardAvailable',
  google: 'shop.googlePlayGiftcardAvailable',
};

interface PaymentMethodItemProps {
  data: PaymentOption;
  /** The chosen one. */
  value?: PaymentOption;
  setValue: (option: PaymentOption) => void;
  /** The bonus that the pack was offered with. */
  bestPromotion?: ProductPromotion | null;
  style?: StyleProp<ViewStyle>;
}

/** One way to pay, and what it brings. */
export function PaymentMethodItem({
  data,
  value,
  setValue,
  bestPromotion,
  style,
}: PaymentMethodItemProps) {
  const { t } = useTranslation();
  const { promotions = [] } = data;
  // Prefers the promotion that the pack was offered with, if this option has it too. With
  // promotions 7 and 9, a best one of 9 gives 9, while a best one of 4 isn't found and gives the
  // first, 7. An empty list gives undefined, and the label then says that there is no bonus. A
  // bonus in a currency other than the two tested below leaves the label plain.
  const bonus = promotions.find(({ id }) => id === bestPromotion?.id) ?? promotions[0];
  // Ids are compared rather than objects, so the choice holds when the same option arrives as a
  // new object.
  const isChosen = value?.id === data.id;
  const hint = hints[data.provider];

  return (
    <TouchableOpacity
      role="radio"
      aria-checked={isChosen}
      activeOpacity={0.7}
      onPress={() => setValue(data)}
      style={[styles.row, isChosen && styles.chosen, style]}
    >
      <View style={styles.icon}>
        <PaymentIcon provider={data.provider} />
      </View>
      <View style={styles.text}>
        <View style={styles.label}>
          <Typography variant="listCell">
            {bonus ? data.label : `${data.label} (${t('shop.noBonusKeps')})`}
          </Typography>
          {bonus?.currency_code === 'kep' && (
            <Tag style={styles.bonus}>{`+${bonus.point_amount} ${t('shop.bonusKeps')}`}</Tag>
          )}
          {bonus?.currency_code === 'event_ticket' && <BonusTicket promotion={bonus} />}
        </View>
        {hint && (
          <Typography variant="smallCaption" color={colors.white[60]}>
            {t(hint)}
          </Typography>
        )}
      </View>
      <CheckBox checked={isChosen} size={16} borderSize={1.5} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 10,
    backgroundColor: colors.white[5],
  },
  chosen: { borderColor: colors.white[100] },
  icon: { alignItems: 'center', justifyContent: 'center', width: 32, height: 32 },
  text: { flex: 1, gap: 2 },
  label: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, rowGap: 2 },
  bonus: { backgroundColor: colors.primary.pink },
});
