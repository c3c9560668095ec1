import { ImageBackground } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { mediaUrl } from '@/core/network/mediaUrl';
import type { MediaProfile } from '@/core/records';
import { Typography } from '@/design/Typography';

/** The picture that stands for a world beside its words. */
export const mainPicture = (profiles: readonly MediaProfile[]): string | undefined =>
  profiles.find(({ type }) => type !== 'video')?.url;

interface FirstChatProps {
  title: string;
  /** A path of the media server. */
  picture?: string;
  children: ReactNode;
}

/** How a talk in a world begins, before the world's picture. */
export function FirstChat({ title, picture, children }: FirstChatProps) {
  return (
    <>
      <Typography variant="listCell" style={styles.title}>
        {title}
      </Typography>
      <ImageBackground
        source={picture && mediaUrl(picture, { width: 400, height: 400 })}
        contentFit="cover"
      >
        <View style={styles.shade}>{children}</View>
      </ImageBackground>
    </>
  );
}

const styles = StyleSheet.create({
  title: { padding: 16 },
  shade: {
    gap: 26,
    paddingVertical: 24,
    paddingHorizontal: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
});
