/** Narration ("star") stands between single asterisks; everything else is speech ("basic"). */
export interface TextSegment {
  text: string;
  type: 'star' | 'basic';
}

export function splitTextByAsterisk(text: string): TextSegment[] {
  return (text.match(/\*[^*]+\*|[^*]+/g) ?? [])
    .map((piece): TextSegment => {
      const isNarration = piece.startsWith('*');
      return {
        text: (isNarration ? piece.slice(1, -1) : piece).trim(),
        type: isNarration ? 'star' : 'basic',
      };
    })
    .filter((segment) => segment.text !== '');
}

/** The units in which a reply is revealed: one for each change between narration and speech. */
export function splitTextIntoParagraphs(text: string): TextSegment[] {
  return text.split('\n').flatMap(splitTextByAsterisk);
}

/**
 * A finished reply, whole: its narration may go over several lines. Where an asterisk lacks its
 * partner, everything behind it would change sides, so there each line stands for itself.
 */
export function splitReply(text: string): TextSegment[] {
  const isPaired = (text.split('*').length - 1) % 2 === 0;
  return isPaired ? splitTextByAsterisk(text) : splitTextIntoParagraphs(text);
}

/** What a user writes may hold actions between asterisks; a lone asterisk stays as typed. */
export function splitActions(text: string): TextSegment[] {
  return text
    .split(/(\*[^*\n]*\*)/)
    .map((piece, index): TextSegment =>
      index % 2 === 1 ? { text: piece.slice(1, -1), type: 'star' } : { text: piece, type: 'basic' },
    )
    .filter((segment) => segment.text !== '');
}
