import { isMidnightEnabled } from '@/core/isMidnightEnabled';

export const TAG_PREFIX = '#';

/** A search for "#romance" looks for the tag, one for "romance" for the words. */
export const isTagSearch = (text?: string): boolean => !!text?.startsWith(TAG_PREFIX);

export function getTagName(text?: string): string | undefined {
  if (!text) return undefined;
  return isTagSearch(text) ? text.slice(TAG_PREFIX.length) : text;
}

/** The tag of the voice calls stays hidden as long as they are off. */
export const isShownTag = (tag: string): boolean =>
  tag !== '' && (tag !== 'MidnightCall' || isMidnightEnabled());

export const writeTags = (tags: readonly string[]): string =>
  tags
    .filter(isShownTag)
    .map((tag) => `${TAG_PREFIX}${tag} `)
    .join('');
