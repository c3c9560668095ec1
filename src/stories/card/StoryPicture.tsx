/*
 * Draws a chat's picture, or a replacement made from its name, with a round book badge at its
 * lower corner.
 */
import { StyleSheet, View } from 'react-native';

import { mediaUrl } from '@/core/network/mediaUrl';
import { colors } from '@/design/colors';
import { IcBookFill24 } from '@/design/icons/book';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { CreatorNoneProfileImage } from '@/profiles/creators/CreatorNoneProfileImage';

/**
 * Everything follows from the one size: 20 gives a radius of 10 and an icon of 12.
 */
export function StoryBadge({ size }: { size: number }) {
  return (
    <View style={[styles.badge, { width: size, height: size, borderRadius: size / 2 }]}>
      <IcBookFill24 size={Math.round(size * 0.6)} />
    </View>
  );
}

interface StoryPictureProps {
  size: number;
  badgeSize: number;
  /** A path of the media server. */
  url?: string;
  /** Its initial stands in for a missing picture. */
  name: string;
}

/** A chat's picture, marked as the source of a story. */
export function StoryPicture({ size, badgeSize, url, name }: StoryPictureProps) {
  // An empty url counts as missing. The replacement's font grows with the picture, so a size of 48
  // gives 19.2. The badge sticks out by a fifth of its width, 4 for a badge of 20, on the side
  // where the writing direction ends.
  return (
    <View>
      {url ? (
        <ProfileImgLoadingComponent
          size={size}
          url={mediaUrl(url, { width: size, height: size })}
        />
      ) : (
        <CreatorNoneProfileImage name={name} size={size} fontSize={size * 0.4} />
      )}
      <View style={[styles.corner, { end: -badgeSize / 5 }]}>
        <StoryBadge size={badgeSize} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.accent.blue },
  corner: { position: 'absolute', bottom: 0 },
});
