/*
 * Draws narration as dimmed text behind a thin line on its starting edge, at most 70% of the row
 * wide. The styles say start and not left, so the line changes sides in right-to-left layouts.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

/** Narration that stands between the messages. */
export function ActionBubble({ text }: { text: string }) {
  return (
    <View style={styles.row}>
      <View style={styles.block}>
        <Typography variant="bio" color={colors.white[80]} lineHeight={17}>
          {text}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', paddingHorizontal: 16, paddingBottom: 12, marginBottom: 16 },
  block: {
    alignSelf: 'flex-start',
    maxWidth: '70%',
    paddingStart: 12,
    borderStartWidth: 1,
    borderColor: colors.white[60],
  },
});
