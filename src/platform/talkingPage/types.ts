import type { Ref } from 'react';

export interface PageMessage {
  text: string;
  /** Of the page that sent it. */
  origin: string;
}

export interface TalkingPageHandle {
  /** Reaches the page only if it is of that origin when it arrives. */
  post(text: string, origin: string): void;
}

/** A web page that exchanges messages with the app, and leaves nothing behind on the device. */
export interface TalkingPageProps {
  ref?: Ref<TalkingPageHandle>;
  address: string;
  /** For screen readers. */
  title: string;
  onLoad?: () => void;
  onMessage: (message: PageMessage) => void;
  /** The page has moved; a browser tells it of our own pages only. */
  onAddress?: (address: string) => void;
}
