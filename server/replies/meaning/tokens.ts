/** A piece of a word, and how likely it is. */
export type Piece = [text: string, score: number];

/** These stand for no text. */
const RESERVED = 6;
const UNKNOWN = 0;

interface Found {
  score: number;
  /** Where the last piece began. */
  from: number;
  token: number;
}

/** Cuts a text into the pieces that are likeliest together, and says their numbers. */
export function createTokenizer(pieces: Piece[]) {
  const known = new Map(
    pieces
      .slice(RESERVED)
      .map(([text, score], index) => [text, { score, token: index + RESERVED }]),
  );
  const longest = Math.max(...[...known.keys()].map((text) => text.length));

  return (text: string): number[] => {
    const input = `▁${text.normalize('NFKC').replaceAll(' ', '▁')}`;
    const best: (Found | undefined)[] = [{ score: 0, from: 0, token: UNKNOWN }];
    for (let from = 0; from < input.length; from++) {
      const before = best[from];
      if (!before) continue;
      let isKnown = false;
      for (let to = from + 1; to <= Math.min(input.length, from + longest); to++) {
        const piece = known.get(input.slice(from, to));
        if (!piece) continue;
        isKnown = true;
        const score = before.score + piece.score;
        if (score >= (best[to]?.score ?? -Infinity)) best[to] = { score, from, token: piece.token };
      }
      if (!isKnown) best[from + 1] ??= { score: before.score, from, token: UNKNOWN };
    }
    const tokens: number[] = [];
    for (let to = input.length; to > 0; to = best[to]?.from ?? 0) {
      const token = best[to]?.token ?? UNKNOWN;
      if (token !== UNKNOWN || tokens[0] !== UNKNOWN) tokens.unshift(token);
    }
    return tokens;
  };
}
