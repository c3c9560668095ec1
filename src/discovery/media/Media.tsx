/*
 * Measures its box and then picks one way to show a chat's media. The order of the checks decides:
 * a preview of the short video, an icon for an empty list, the first video, a single picture, and
 * otherwise a carousel. Nothing is drawn before the size is known, since picture URLs and slides
 * depend on it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ChatMedia } from '@/chat/chatRecords';
import { mediaUrl } from '@/core/network/mediaUrl';
import { colors } from '@/design/colors';
import { type Size, useMeasuredSize } from '@/design/frames/useMeasuredSize';
import { IcImageFill24 } from '@/design/icons/image';

import { getPosterUrl, getShortformVideo, MediaType } from './chatMedia';
import type { FaceFocus } from './faceFocus';
import { MediaCarousel } from './MediaCarousel';
import { Picture } from './Picture';
import { VideoPlayer } from './VideoPlayer';

interface MediaProps {
  chatMedia?: Partial<ChatMedia> | null;
  style?: StyleProp<ViewStyle>;
  /** The view is on screen; only then do videos exist. */
  isViewable: boolean;
  /** Several pictures follow each other by themselves. */
  loop?: boolean;
  /** Shows the first seconds of the short video, where there is one. */
  previewLoop?: boolean;
  hidePagination?: boolean;
  /** So much of the foot lies under something else. */
  coveredFoot?: number;
  disableSwipe?: boolean;
  /** For a picture that stands alone. */
  focus?: FaceFocus;
}

/** A chat's pictures or its video, as large as the view. */
export function Media({ style, ...props }: MediaProps) {
  // The key on the content is the first profile's URL, so another chat's media start afresh and do
  // not inherit the carousel's page.
  const [size, measure] = useMeasuredSize();
  return (
    <View style={[styles.box, style]} onLayout={measure}>
      {size && <SizedMedia key={props.chatMedia?.profiles?.[0]?.url} size={size} {...props} />}
    </View>
  );
}

function SizedMedia({
  size,
  chatMedia,
  isViewable,
  loop = false,
  previewLoop = false,
  hidePagination = false,
  coveredFoot,
  disableSwipe = false,
  focus,
}: Omit<MediaProps, 'style'> & { size: Size }) {
  const profiles = chatMedia?.profiles;
  const [first, second] = profiles ?? [];
  // Looked up only for a preview; without a promo video the checks below go on as usual.
  const promo = previewLoop ? getShortformVideo(chatMedia) : undefined;
  const video = profiles?.find(({ type }) => type === MediaType.video);

  if (promo) {
    return (
      <VideoPlayer
        videoUrl={mediaUrl(promo.url)}
        posterUrl={getPosterUrl(chatMedia, size) ?? (first && mediaUrl(first.url, size))}
        previewLoop
        isViewable={isViewable}
        style={StyleSheet.absoluteFill}
      />
    );
  }
  // Only a list that is there and empty gets the icon. Without a record `profiles` is undefined,
  // and the carousel at the end draws no slides.
  if (profiles?.length === 0) {
    return (
      <View style={styles.empty}>
        <IcImageFill24 size={Math.min(size.width, size.height) * 1.08} color={colors.white[10]} />
      </View>
    );
  }
  // The player takes the first profile of its record, so the video is passed alone. Of two
  // pictures and a video, only the video is shown.
  if (video) {
    return (
      <VideoPlayer
        chatMedia={{ profiles: [video] }}
        isViewable={isViewable}
        style={StyleSheet.absoluteFill}
      />
    );
  }
  if (first && !second) {
    return <Picture url={mediaUrl(first.url, size)} size={size} focus={focus} />;
  }
  return (
    <MediaCarousel
      urls={profiles?.map(({ url }) => mediaUrl(url, size)) ?? []}
      size={size}
      isViewable={isViewable}
      isAutomatic={loop}
      hasMarkers={!hidePagination}
      coveredFoot={coveredFoot}
      canSwipe={!disableSwipe}
    />
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  empty: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.gray[6],
  },
});
