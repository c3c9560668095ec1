/*
 * Shows the text of the current subtitle in a dim bubble that takes no touches, so a tap on it can
 * still reach the sound button.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

export function SubtitleOverlay({ text }: { text: string }) {
  return (
    <View style={styles.bubble} pointerEvents="none">
      <Typography variant="body2" align="center">
        {text}
      </Typography>
    </View>
  );
}

/**
 * Centring itself lets the bubble shrink to a short text; a longer one wraps at 70% of the width.
 */
const styles = StyleSheet.create({
  bubble: {
    alignSelf: 'center',
    maxWidth: '70%',
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: colors.black[60],
  },
});
