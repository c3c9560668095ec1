import { memo } from 'react';

import { ChatCardType, useChatCardType } from '@/discovery/explore/cardType';

import type { SearchItemProps } from './searchItemProps';
import { SearchItemPoster } from './SearchItemPoster';
import { SearchItemShortform } from './SearchItemShortform';

/** The card of one chat in a grid of two columns; a press opens the chat's page. */
export const SearchItem = memo(function SearchItem(props: SearchItemProps) {
  const isShortform = useChatCardType(props.data.chat_media) === ChatCardType.SHORTFORM;
  return isShortform ? <SearchItemShortform {...props} /> : <SearchItemPoster {...props} />;
});
