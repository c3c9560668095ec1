/*
 * Draws a picture or a lettered plate in a square of the given size, with room for a badge on top.
 * It is hidden from screen readers, so the text beside it has to say who is meant.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/design/colors';
import { ImageLoading } from '@/design/images/ImageLoading';
import { Typography } from '@/design/Typography';

import { notificationPicture } from './notificationPicture';
import type { SourceCreator } from './notificationRecords';

interface NotificationAvatarProps {
  size: number;
  sourceCreator?: SourceCreator | null;
  style?: StyleProp<ViewStyle>;
  /** Sits on the lower corner. */
  badgeIcon?: ReactNode;
}

/** Who did it: their picture, else the first letter of their name. */
export function NotificationAvatar({
  size,
  sourceCreator,
  style,
  badgeIcon,
}: NotificationAvatarProps) {
  // A missing creator, a null address and an empty one all lead to the letter.
  const picture = sourceCreator?.image_url;
  // Destructuring takes the first character of the name: "mina" gives "M". An empty or missing
  // name yields nothing, and the default "U" steps in.
  const [letter = 'U'] = sourceCreator?.nickname ?? '';
  return (
    <View aria-hidden style={[{ width: size, height: size }, style]}>
      {picture ? (
        <ImageLoading size={size} url={notificationPicture(picture, size)} />
      ) : (
        <View style={[styles.plate, { borderRadius: size / 2 }]}>
          <Typography variant="profile3">{letter.toUpperCase()}</Typography>
        </View>
      )}
      {badgeIcon && <View style={styles.badge}>{badgeIcon}</View>}
    </View>
  );
}

/**
 * `end` follows the layout direction, so the badge changes sides in a right-to-left layout.
 */
const styles = StyleSheet.create({
  plate: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white[20],
  },
  badge: { position: 'absolute', end: -4, bottom: -4 },
});
