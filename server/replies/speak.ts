import type { Caller } from '../seed/callers';
import { composeReply, type Scene } from './compose';
import { pick, Said } from './said';

/**
 * Narration is not for the ear: what it broke off before is a sentence now. What stands outside
 * the story has neither quotes nor narration, and matters most.
 */
const spokenPart = (text: string): string =>
  !/["*]/.test(text)
    ? text
    : [...text.matchAll(/"([^"]+)"/g)]
        .map(([, speech = '']) => speech.replace(/,$/, '.'))
        .join(' ');

const TRIES = 8;

/** What a character says on the telephone. */
export function composeSpokenReply(scene: Omit<Scene, 'isByPhone'>, { unheard }: Caller): string {
  const { messages, random } = scene;
  if (messages.at(-1)?.content.trim()) {
    for (let attempt = 0; attempt < TRIES; attempt++) {
      const speech = spokenPart(composeReply({ ...scene, isByPhone: true }).text);
      if (speech !== '') return speech;
    }
  }
  const said = new Said(messages.map(({ content }) => content));
  const fresh = unheard.filter((line) => said.isNew(line));
  return pick(fresh.length > 0 ? fresh : unheard, random) ?? '';
}
