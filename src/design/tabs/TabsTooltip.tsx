/*
 * Draws a small box with an arrow on top, placed below its parent and half as wide. The whole of
 * it is one button, arrow included, and it holds no state.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

/** Hangs under the end of a tab bar. Its owner hides it. */
export function TabsTooltip({ content, onPress }: { content: string; onPress?: () => void }) {
  return (
    <Pressable role="button" onPress={onPress} style={styles.place}>
      <View style={styles.arrow} />
      <View style={styles.box}>
        <Typography variant="chat" color={colors.black[80]}>
          {content}
        </Typography>
      </View>
    </Pressable>
  );
}

/**
 * The arrow is a view without size: two clear side borders of 7.5 and a white bottom border of 8
 * leave a triangle 15 wide. Its margin of -1 lets it overlap the box, so no gap shows between
 * them.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: '100%',
    end: 0,
    zIndex: 1000,
    width: '50%',
    alignItems: 'center',
    marginTop: 5,
  },
  arrow: {
    width: 0,
    height: 0,
    marginBottom: -1,
    borderStartWidth: 7.5,
    borderEndWidth: 7.5,
    borderBottomWidth: 8,
    borderStartColor: 'transparent',
    borderEndColor: 'transparent',
    borderBottomColor: colors.white[100],
  },
  box: {
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: colors.white[100],
    boxShadow: '0 2px 3.84px rgba(0, 0, 0, 0.25)',
  },
});
