/*
 * Presents free reply suggestions as an offer with a struck-out price, and leaves both outcomes to
 * its parent. Accepting calls for the suggestions and then closes the sheet; declining only closes
 * it. The component keeps no state and does not record the answer.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Tag } from '@/design/controls/Tag';
import { Typography } from '@/design/Typography';

/**
 * Both callbacks are required. The sheet cannot hide itself, so closeSheet has to do that for
 * either button.
 */
interface GuideMessageBottomSheetProps {
  closeSheet: () => void;
  onGetReplySuggestions: () => void;
}

/** Offers suggested replies. The texts are the same in every language. */
export function GuideMessageBottomSheet({
  closeSheet,
  onGetReplySuggestions,
}: GuideMessageBottomSheetProps) {
  // Only the device's own inset is added below the last button, which may be 0.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.body, { paddingBottom: bottom }]}>
      <Typography variant="heading2" role="heading">
        Try reply suggestions for free
      </Typography>
      <Typography variant="caption" color={colors.white[60]}>
        Not sure what to say? Get guided replies to keep the chat flowing. Suggestions are free, but
        sending a message still costs keps.
      </Typography>
      <View style={styles.offer}>
        <View style={styles.price}>
          <View style={styles.oldPrice}>
            <Typography variant="caption" color={colors.white[40]} style={styles.struck}>
              1 keps
            </Typography>
            <Tag style={styles.badge}>100% OFF</Tag>
          </View>
          <Typography variant="heading2">FREE</Typography>
        </View>
        <Radius100Button
          style={styles.button}
          onPress={() => {
            // The request goes out before the close, so the parent hears the choice while the
            // sheet is still open. A test holds this order.
            onGetReplySuggestions();
            closeSheet();
          }}
        >
          Get reply suggestions
        </Radius100Button>
      </View>
      <Radius100Button
        backgroundColor="transparent"
        textColor={colors.white[60]}
        onPress={closeSheet}
      >
        Not now
      </Radius100Button>
    </View>
  );
}

/**
 * The button's flex gives it the width the price column leaves over.
 */
const styles = StyleSheet.create({
  body: { gap: 12, paddingHorizontal: 16, paddingTop: 8 },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12 },
  price: { gap: 4 },
  oldPrice: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  struck: { textDecorationLine: 'line-through' },
  badge: { backgroundColor: colors.primary.red },
  button: { flex: 1 },
});
