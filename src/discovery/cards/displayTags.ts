import { isShownTag } from '@/discovery/hashtags';

export const VISIBLE_TAG_COUNT = 3;

export const shortestFirst = (tags: readonly string[]): string[] =>
  tags.toSorted((a, b) => a.length - b.length);

/** The tags that a small card names, and how many it leaves out. */
export function getDisplayTags(tags: readonly string[]) {
  const shown = shortestFirst(tags).filter(isShownTag);
  const visibleTags = shown.slice(0, VISIBLE_TAG_COUNT);
  return { visibleTags, remainingCount: shown.length - visibleTags.length };
}
