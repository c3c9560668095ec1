/*
 * Draws a card with the app icon, a title and a message, and reports a press on any part of it. It
 * neither hides itself nor keeps time; that is left to whoever shows it.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcVantrelApp } from '@/design/icons/vantrelApp';
import { Typography } from '@/design/Typography';

interface PushBannerProps {
  /**
   * When absent, an empty text is drawn in its place.
   */
  title?: string;
  body?: string;
  onPress?: () => void;
}

/** A push message that arrived while the app is in front. */
export function PushBanner({ title = '', body = '', onPress }: PushBannerProps) {
  // Follows the window, so a rotation resizes the card: a window 390 wide gives 374.
  const { width } = useWindowDimensions();

  return (
    <Touchable activeOpacity={0.8} onPress={onPress} style={[styles.card, { width: width - 16 }]}>
      <View style={styles.icon}>
        <IcVantrelApp />
      </View>
      <View style={styles.texts}>
        <Typography variant="body1" numberOfLines={1} style={styles.title}>
          {title}
        </Typography>
        <Typography variant="caption" color={colors.white[60]} numberOfLines={2}>
          {body}
        </Typography>
      </View>
    </Touchable>
  );
}

/**
 * `texts` takes the room beside the icon, which bounds the lines and lets long texts be cut off.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: colors.black[80],
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.3)',
  },
  icon: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.white[100],
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: 2 },
  title: { fontWeight: '600' },
});
