import type { Chat, ChatCharacter } from '@/chat/chatRecords';

import { seedVoices } from '../seed';
import type { Voice } from '../seed/seedRecords';
import { ownExchanges, sharedExchanges } from './exchanges';
import type { Exchange } from './exchanges/exchange';
import { manners } from './manners';
import type { Mind } from './mindRecords';
import { minds } from './minds';
import { firstName } from './names';
import { mindFromSheet } from './sheetMind';
import { WIDER, type Subject } from './subjects';

/** Somebody of a chat who can speak. */
export interface Speaker {
  name: string;
  mind: Mind;
  voice: Voice;
  /** What is asked of them alone, or of them and those beside them. */
  exchanges: Exchange[];
}

/** Quotes inside speech are single ones. */
const quoted = (lines: string[]) => lines.map((line) => line.replace(/"([^"]*)"/g, '‘$1’'));

const SILENT: Voice = { gestures: [], lines: [], questions: [] };

/** What the user is offered to ask. */
const suggested = ({ things = [] }: Mind): Exchange[] =>
  things.flatMap(({ ask, answer }) =>
    ask ? [{ said: [ask], answers: [answer], further: [] }] : [],
  );

/** Everybody in a chat; a chat whose people nobody has described has one with its name. */
export function castOf(chat: Chat): Speaker[] {
  const nobody: ChatCharacter = { id: chat.id, name: chat.name, gender: 'none' };
  const characters = chat.characters?.length ? chat.characters : [nobody];
  return characters.map((character) => {
    const { gestures, lines, questions } = seedVoices[character.id] ?? SILENT;
    const mind = minds[character.id] ?? mindFromSheet(character, chat, firstName(character.name));
    return {
      name: firstName(character.name),
      mind,
      voice: { gestures, lines: quoted(lines), questions: quoted(questions) },
      exchanges: [
        ...(ownExchanges[character.id] ?? []),
        ...suggested(mind),
        ...(sharedExchanges[chat.id] ?? []),
      ],
    };
  });
}

/** What somebody says on a subject, or on the nearest one that they have something to say on. */
export function factOf({ mind }: Speaker, subject: Subject): string | undefined {
  const wider = WIDER[subject];
  return mind.facts[subject] ?? (wider && mind.facts[wider]);
}

/** "What annoys you about Mox?" and "does Mox snore?" are for the others as well. */
const isOf = (name: string, message: string) =>
  new RegExp(
    `\\b(about|of|with|to|for|like|love|trust|hate|miss|know|is|does|did|has|was|will|can|without|than|and|or) ${name}\\b|\\b${name}('s|’s| (is|was|does|has|and|or)\\b)`,
    'i',
  ).test(message);

/** Whom of several people the message speaks to. */
export function addresseeOf(cast: Speaker[], message: string): Speaker | undefined {
  if (cast.length <= 1) return undefined;
  const words = message.toLowerCase().split(/[^\p{L}]+/u);
  return cast.find(({ name }) => words.includes(name.toLowerCase()) && !isOf(name, message));
}

const TO_ALL =
  /\b(you (all|both|guys|two|three|four|lot)|(all|any|both|most|none|one|each) of you|every(one|body)|any(one|body)|each other|together|who|which)\b/i;
/** After so many messages it is everybody's turn again. */
const REMAINS = 4;

/** Whom the user has been talking to; the newest message comes first. */
export function partnerOf(cast: Speaker[], heard: string[]): Speaker | undefined {
  for (const message of heard.slice(0, REMAINS)) {
    const named = addresseeOf(cast, message);
    if (named ?? TO_ALL.test(message)) return named;
  }
  return undefined;
}

/** Puts speech into quotes; what was written out with its quotes stays as it is. */
export function voiced(line: string, { mind }: Speaker, isOwn = false): string {
  if (line.includes('"')) return line;
  const asItIs = (text: string) => text;
  const bend = mind.put ?? (isOwn || !mind.manner ? asItIs : manners[mind.manner]);
  return (line.match(/\*[^*]+\*|[^*]+/g) ?? [])
    .map((piece) => piece.trim())
    .filter(Boolean)
    .map((piece) => (piece.startsWith('*') ? piece : `"${bend(piece)}"`))
    .join(' ');
}

/** Speech goes on in the same breath; whoever writes messages sends another one. */
export function together(first: string, next: string, { mind }: Speaker): string {
  const isOneBreath = mind.manner !== 'hurried' && first.endsWith('"') && next.startsWith('"');
  return isOneBreath ? `${first.slice(0, -1)} ${next.slice(1)}` : `${first}\n\n${next}`;
}
