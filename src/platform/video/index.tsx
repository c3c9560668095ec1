import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';

import type { VideoProps } from './types';

const REPORT_INTERVAL = 100;
const toMs = (seconds: number) => (Number.isFinite(seconds) ? Math.max(0, seconds * 1000) : 0);

/** A browser plays no sound before the first tap. */
export function useIsSoundAllowed(): boolean {
  return useSyncExternalStore(
    (listener) => {
      // After the click's own handlers, which still see what the person saw.
      window.addEventListener('click', listener);
      return () => window.removeEventListener('click', listener);
    },
    () => navigator.userActivation?.hasBeenActive ?? true,
  );
}

export function Video({ url, isMuted, isPaused, loopAtMs, onTime, onReady }: VideoProps) {
  const view = useRef<HTMLVideoElement>(null);
  const needsTime = !!onTime || loopAtMs !== undefined;

  useEffect(() => {
    const video = view.current;
    if (!video) return;
    video.muted = isMuted;
    // A browser may refuse to play; a later tap that mutes or unmutes asks again.
    if (isPaused) video.pause();
    else video.play().catch(() => undefined);
  }, [isMuted, isPaused]);

  const report = useEffectEvent(() => {
    const video = view.current;
    if (!video) return;
    const time = toMs(video.currentTime);
    if (loopAtMs !== undefined && time >= loopAtMs) video.currentTime = 0;
    onTime?.(time);
  });
  useEffect(() => {
    if (!needsTime) return;
    const timer = setInterval(() => report(), REPORT_INTERVAL);
    return () => clearInterval(timer);
  }, [needsTime]);

  return (
    <video
      ref={view}
      src={url}
      loop
      playsInline
      muted={isMuted}
      onCanPlay={({ currentTarget }) => onReady?.(toMs(currentTarget.duration))}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}
