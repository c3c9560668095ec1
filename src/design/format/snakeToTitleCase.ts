/** "ROMANCE_FANTASY" becomes "Romance Fantasy". */
export function snakeToTitleCase<Text extends string | null | undefined>(
  text: Text,
): Text extends string ? string : undefined;
export function snakeToTitleCase(text: string | null | undefined): string | undefined {
  // For null and undefined the optional call skips the whole chain, so both give undefined; an
  // empty string stays empty.
  return text
    ?.split('_')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');
}
