/*
 * Plays a video over the whole of its parent with expo-video. Effects carry sound and pausing over
 * to the player whenever they or the player change, and the player's events bring back time and
 * readiness, turned from seconds into milliseconds. It loops at its end, or earlier where a mark
 * is given.
 */
import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import type { VideoProps } from './types';

export const useIsSoundAllowed = () => true;

function setSound(player: VideoPlayer, isMuted: boolean) {
  player.muted = isMuted;
  player.volume = isMuted ? 0 : 1;
}

function startOver(player: VideoPlayer) {
  player.currentTime = 0;
}

export function Video({ url, isMuted, isPaused, loopAtMs, onTime, onReady }: VideoProps) {
  const player = useVideoPlayer(url, (created) => {
    created.loop = true;
    created.audioMixingMode = 'mixWithOthers';
    // With 0 no time events come, which suits a video that needs none. At 0.1 seconds a mark of
    // 3000 ms may be passed by about 100 ms before it is noticed.
    created.timeUpdateEventInterval = onTime || loopAtMs !== undefined ? 0.1 : 0;
  });

  useEffect(() => setSound(player, isMuted), [player, isMuted]);
  useEffect(() => {
    if (isPaused) player.pause();
    else player.play();
  }, [player, isPaused]);

  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    // The mark may be 0, so it is compared with undefined and not tested for truth.
    if (loopAtMs !== undefined && currentTime * 1000 >= loopAtMs) startOver(player);
    onTime?.(Math.max(0, currentTime * 1000));
  });
  useEventListener(player, 'statusChange', ({ status }) => {
    // A duration that is not a number yet counts as 0; 12.5 seconds are reported as 12500.
    if (status === 'readyToPlay') onReady?.(Math.max(0, (player.duration || 0) * 1000));
  });

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="cover"
      surfaceType="textureView" // the other one stays behind while the page scrolls
      style={StyleSheet.absoluteFill}
    />
  );
}
