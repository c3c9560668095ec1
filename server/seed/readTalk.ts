const SIGNS = ['>', '~', '#'] as const;

export interface TalkLine {
  sign: (typeof SIGNS)[number] | '';
  text: string;
}

/**
 * Messages with an empty line between them: ">" is the user, "~" narration, "#" the card of the
 * next stage, anything else the character.
 */
export function readTalk(text: string): TalkLine[] {
  return text
    .trim()
    .split(/\n{2,}/)
    .map((line) => {
      const sign = SIGNS.find((each) => line.startsWith(each)) ?? '';
      return { sign, text: line.slice(sign.length).trim().replaceAll('\n', '\n\n') };
    });
}
