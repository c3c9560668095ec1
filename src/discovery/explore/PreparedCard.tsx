import { Image } from 'expo-image';
import { useEffect } from 'react';

import type { Size } from '@/design/frames/useMeasuredSize';

import { cardPictureUrl, useChatCardType } from './cardType';
import type { FeedEntry } from './feed';

/** Fetches the picture of a card that does not exist yet. */
export function PreparedCard({ item, size }: { item: FeedEntry; size: Size }) {
  const type = useChatCardType(item.chat_media);
  const url = cardPictureUrl(type, item.chat_media, size);
  useEffect(() => {
    if (url) void Image.prefetch(url);
  }, [url]);
  return null;
}
