import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { splitTextByAsterisk } from '@/chat/bubbles/narration';
import { mediaUrl } from '@/core/network/mediaUrl';
import { colors } from '@/design/colors';
import { IcImageFill24 } from '@/design/icons/image';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { Typography } from '@/design/Typography';

/**
 * Shared by the picture, the size asked of the media server and the icon, so the bubble doesn't
 * move when an avatar is set.
 */
const AVATAR = 28;

interface WorldBubbleProps {
  text: string;
  /** A path of the media server. */
  avatar?: string;
  /** The text only hints at what could stand here. */
  isHint?: boolean;
  /** Stands behind the text. */
  children?: ReactNode;
}

/** How a world's first message will look. */
export function WorldBubble({ text, avatar, isHint, children }: WorldBubbleProps) {
  // A hint dims speech only; starred pieces keep their own colour.
  const speech = isHint ? colors.white[20] : colors.white[80];
  // The index will do as key, since the pieces hold no state and are derived anew from `text`.
  return (
    <View style={styles.row}>
      {avatar ? (
        <ProfileImgLoadingComponent
          size={AVATAR}
          url={mediaUrl(avatar, { width: AVATAR, height: AVATAR })}
        />
      ) : (
        <IcImageFill24 size={AVATAR} color={colors.white[20]} />
      )}
      <View style={styles.bubble}>
        <View style={styles.text}>
          {splitTextByAsterisk(text).map((segment, index) => (
            <Typography
              key={index}
              variant="chat"
              color={segment.type === 'star' ? colors.white[40] : speech}
            >
              {segment.text}
            </Typography>
          ))}
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  bubble: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginEnd: 16,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: colors.white[20],
  },
  text: { flex: 1, gap: 8 },
});
