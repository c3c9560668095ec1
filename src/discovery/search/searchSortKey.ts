/** The tabs of the search, and the orders that the server knows; most are both. */
export const SearchSortKey = {
  top: 'top',
  hot: 'hot',
  relevant: 'relevant',
  newest: 'newest',
  follower: 'follower',
  trending: 'trending',
  story: 'story',
  japan_pick: 'japan_pick',
  japan_anime: 'japan_anime',
  creator: 'creator',
  following: 'following',
  japan_trending: 'japan_trending',
  arabic_top: 'arabic_top',
  arabic_trending: 'arabic_trending',
} as const;
export type SearchSortKey = (typeof SearchSortKey)[keyof typeof SearchSortKey];
