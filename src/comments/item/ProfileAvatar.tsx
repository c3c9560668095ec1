/*
 * Draws an author's profile picture, or a circle with the first letter of the nickname when the
 * record holds no picture path. Both forms take the same size and style, so a caller need not know
 * which one appears.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ChatComment } from '@/chat/chatRecords';
import { mediaUrl } from '@/core/network/mediaUrl';
import { colors } from '@/design/colors';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { Typography } from '@/design/Typography';

interface ProfileAvatarProps {
  author: Partial<Pick<ChatComment['author'], 'nickname' | 'media'>>;
  size: number;
  /** Of the initial that stands in for a picture. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export function ProfileAvatar({
  author,
  size,
  color = colors.white[100],
  style,
}: ProfileAvatarProps) {
  const picture = author.media?.profile?.url;
  if (picture) {
    const url = mediaUrl(picture, { width: size, height: size });
    return <ProfileImgLoadingComponent url={url} size={size} style={style} />;
  }
  // A missing nickname gives "U". An empty one passes the ?? and has no first character, so the
  // default '' leaves the circle blank.
  const [initial = ''] = author.nickname ?? 'U'; // a whole character, also one of two code units
  // Everything scales with size: 28 gives a radius of 14, a font size of 14 and a line height of
  // 19.6.
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }, style]}>
      <Typography
        variant="profile3"
        color={color}
        fontSize={size / 2}
        lineHeight={(size / 2) * 1.4}
      >
        {initial.toUpperCase()}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white[20] },
});
