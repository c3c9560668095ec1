/*
 * Shows a price beside the button that spends it, with a struck-through full price and a sale
 * badge above. Loading, pressing and the balance are the caller's concern: the price, the busy
 * state and the handler all come in as props. The row keeps its own distance from the screen's
 * edge and from the keyboard, unless the caller's style overrides it.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { useKeyboard } from '@/design/frames/useKeyboard';
import { IcMagicFill24 } from '@/design/icons/magic';
import { Skeleton } from '@/design/images/Skeleton';
import { Typography } from '@/design/Typography';
import { SaleBadge } from '@/wallet/shop/SaleBadge';

interface MediaGenerateBtnProps {
  onPress: () => void;
  /**
   * Changes the label only: "write" offers to generate, "select" to generate again.
   */
  mode?: 'write' | 'select';
  /** Unknown until it has loaded. */
  cost: number | undefined;
  /**
   * Swaps the icon for a spinner; the button can still be pressed and `onPress` still runs.
   */
  isBusy?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Feeds both the badge and the struck price, so the two agree.
 */
const PERCENT_OFF = 60;

/**
 * Works back from the reduced price: 40 keps are what remains after 60 percent off, so 40 / 0.4
 * gives 100.
 */
const fullPrice = (cost: number) => Math.round(cost / (1 - PERCENT_OFF / 100));

/** The price of four pictures, and the button that orders them. */
export function MediaGenerateBtn(props: MediaGenerateBtnProps) {
  const { onPress, mode = 'write', cost, isBusy = false, style, testID } = props;
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const isTyping = useKeyboard().osKeyboardStatus === 'show';

  // With the keyboard open the margin is 16; otherwise it is the bottom inset, or 16 on a device
  // whose inset is 0. `style` comes last, so it can replace these margins. Only an undefined cost
  // shows the skeleton; a cost of 0 is shown as a price.
  return (
    <View style={[styles.row, { marginBottom: isTyping ? 16 : bottom || 16 }, style]}>
      {cost === undefined ? (
        <Skeleton width={120} height={36} borderRadius={8} />
      ) : (
        <View style={styles.price}>
          <View style={styles.line}>
            <Typography variant="smallCaption" color={colors.white[40]} style={styles.struck}>
              {`${fullPrice(cost)} keps`}
            </Typography>
            <SaleBadge percent={PERCENT_OFF} />
          </View>
          <View style={styles.line}>
            <Typography variant="button2">{`${cost} kep`}</Typography>
            <Typography variant="caption" color={colors.white[60]}>
              {t('media.per4Img')}
            </Typography>
          </View>
        </View>
      )}
      <Radius100Button
        testID={testID}
        onPress={onPress}
        leftIcon={
          isBusy ? (
            <ActivityIndicator size={16} color={colors.white[100]} />
          ) : (
            <IcMagicFill24 size={16} />
          )
        }
        style={styles.button}
      >
        {t(mode === 'write' ? 'media.generate' : 'media.regenerate')}
      </Radius100Button>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: 16 },
  price: { alignItems: 'flex-end', gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  struck: { textDecorationLine: 'line-through' },
  button: { flex: 1, minHeight: 40, gap: 6 },
});
