import { seedChats } from '../seed';
import { castOf } from './cast';
import { phrases } from './exchanges/meant';
import { toldBy } from './knowledge';

/** Every sentence that a message may be compared with. */
export function writtenTexts(): string[] {
  const speakers = seedChats.flatMap(castOf);
  const asked = phrases(speakers.flatMap(({ exchanges }) => exchanges));
  return [...new Set([...asked, ...speakers.flatMap(toldBy)])].sort();
}
