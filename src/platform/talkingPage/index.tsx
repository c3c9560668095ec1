/*
 * Shows a web page in an iframe and exchanges text with it. The handle given to the parent posts
 * into the frame for a named origin, a listener on the window passes on what the frame sends, and
 * each load reports the address where it can be read.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';

import type { TalkingPageProps } from './types';

/** Nothing for another site's page: it keeps its address to itself. */
function addressOf(frame: HTMLIFrameElement): string | undefined {
  // The browser throws when the frame shows a page of another origin.
  try {
    return frame.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}

export function TalkingPage({
  ref,
  address,
  title,
  onLoad,
  onMessage,
  onAddress,
}: TalkingPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    post: (text, origin) => frame.current?.contentWindow?.postMessage(text, origin),
  }));

  // The listener is added once, yet calls the onMessage of the latest render.
  const hear = useEffectEvent(({ data, source, origin }: MessageEvent<unknown>) => {
    // The window also receives messages from other senders, so only text from this very frame goes
    // on; its origin goes along for the caller to judge.
    if (source !== frame.current?.contentWindow || typeof data !== 'string') return;
    onMessage({ text: data, origin });
  });
  useEffect(() => {
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, []);

  return (
    <iframe
      ref={frame}
      src={address}
      title={title}
      onLoad={({ currentTarget }) => {
        onLoad?.();
        const shown = addressOf(currentTarget);
        if (shown !== undefined) onAddress?.(shown);
      }}
      style={{ flex: 1, border: 0 }}
    />
  );
}
