/*
 * Lays a video over a still picture, which remains when the video is taken away. The player exists
 * only while the view is on screen and a URL is known, and it pauses while the app is not active.
 * Playback options pass straight through to it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ChatMedia } from '@/chat/chatRecords';
import { useAppState } from '@/core/device/appState';
import { mediaUrl } from '@/core/network/mediaUrl';
import { useMeasuredSize } from '@/design/frames/useMeasuredSize';
import { Video } from '@/platform/video';

import { belowLowBox, type FaceFocus } from './faceFocus';
import { Picture } from './Picture';

const PREVIEW_LENGTH = 3000;

interface PlaybackOptions {
  muted?: boolean;
  /** Plays only the first seconds, over and over. */
  previewLoop?: boolean;
  onCurrentTimeMs?: (ms: number) => void;
  /** Told whenever the player becomes ready. */
  onDurationMs?: (ms: number) => void;
}

interface VideoPlayerProps extends PlaybackOptions {
  /** Without it, the first of the record's profiles is the video. */
  videoUrl?: string;
  chatMedia?: Pick<ChatMedia, 'profiles'>;
  /** The picture under the video. */
  posterUrl?: string;
  style?: StyleProp<ViewStyle>;
  /** The player exists only while this is on, and starts from the beginning each time. */
  isViewable: boolean;
  focus?: FaceFocus;
}

export function VideoPlayer({
  videoUrl,
  chatMedia,
  posterUrl,
  style,
  isViewable,
  focus,
  ...options
}: VideoPlayerProps) {
  const path = chatMedia?.profiles[0]?.url;
  const url = videoUrl ?? (path && mediaUrl(path));
  // Without a poster the first profile's path serves for the still too, even if it is the video's
  // own.
  const still = posterUrl ?? (path && mediaUrl(path));
  const [size, measure] = useMeasuredSize();
  // The video reaches this far below the box, which cuts it off, so its middle sits lower. A given
  // focus wins over the measured size; before measuring it is 0.
  const below = focus?.below ?? (size ? belowLowBox(size) : 0);

  // The key gives each URL a new player.
  return (
    <View style={[styles.box, style]} onLayout={measure}>
      {still && <Picture url={still} focus={focus} />}
      {isViewable && url && (
        <View style={[StyleSheet.absoluteFill, { bottom: -below }]}>
          <Playback key={url} url={url} {...options} />
        </View>
      )}
    </View>
  );
}

function Playback({
  url,
  muted = true,
  previewLoop = false,
  onCurrentTimeMs,
  onDurationMs,
}: PlaybackOptions & { url: string }) {
  // Every state other than 'active' pauses, not only the background.
  const [isInBackground, setInBackground] = useState(false);
  useAppState({ onChange: (state) => setInBackground(state !== 'active') });

  // Each mount starts a video from its beginning, so the listener is set back to 0 once, before
  // the player tells any time of its own.
  const restart = useEffectEvent(() => onCurrentTimeMs?.(0));
  useEffect(() => restart(), []);

  return (
    <Video
      url={url}
      isMuted={muted}
      isPaused={isInBackground}
      loopAtMs={previewLoop ? PREVIEW_LENGTH : undefined}
      onTime={onCurrentTimeMs}
      onReady={onDurationMs}
    />
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
