import { readFileSync } from 'node:fs';

import type { Subject } from '../subjects';

/** Something that people say, and what is answered. */
export interface Exchange {
  /** A few ways to say it. Whatever means the same is taken for it, so they need not be complete. */
  said: string[];
  /** Words without which it is not meant: the capital of France is none of Chile's. */
  only?: RegExp;
  /** Leads out of the story, so it takes somebody who means just that. */
  isAboutTheApp?: boolean;
  /** Said without quotes around it; narration stands between asterisks. */
  answers: string[];
  /** What the speaker may go on to tell of themselves. */
  then?: Subject;
  /** Understood only right after the answer; what nobody has to ask for answers a bare "why?" too. */
  further: Exchange[];
  /** Said to whatever is answered, when the last answer ended with a question. */
  takesAnything?: boolean;
  /** Goes on from what the speaker's mind tells on this subject, and is not asked by itself. */
  on?: Subject;
}

const ANYTHING = '…';
const MARKED = /^(>>?|only:|then:|about:|on:|\?) (.+)$/;

function exchangeFrom(lines: string[]): Exchange {
  const exchange: Exchange = { said: [], answers: [], further: [] };
  for (const line of lines) {
    const [, mark, text = line] = MARKED.exec(line) ?? [];
    const last = exchange.further.at(-1);
    if (mark === '>') exchange.answers.push(text);
    else if (mark === '?') {
      const open = last?.answers.length === 0 ? last : { said: [], answers: [], further: [] };
      if (open !== last) exchange.further.push(open);
      if (text === ANYTHING) open.takesAnything = true;
      else open.said.push(text);
    } else if (mark === '>>') {
      if (last?.answers.length === 0) last.answers.push(text);
      else exchange.further.push({ said: [], answers: [text], further: [] });
    } else if (mark === 'only:') exchange.only = new RegExp(text, 'i');
    else if (mark === 'then:') exchange.then = text as Subject;
    else if (mark === 'on:') exchange.on = text as Subject;
    else if (mark === 'about:') exchange.isAboutTheApp = true;
    else exchange.said.push(line);
  }
  return exchange;
}

/**
 * Reads a writer's page. An exchange ends with an empty line:
 *
 *     Do you have any pets?
 *     Are there animals here?
 *     > Nine goats. I named them after the professors who failed me.
 *     >> They came with the island. The last keeper left a note: ‘Goats. Sorry.’
 *     ? Which one is the worst?
 *     ? Do they have favourites?
 *     >> Professor Haugen. He’s eaten two maps.
 *
 * Each line before the answer is a way to say it. After `>>` stands what goes on from the answer:
 * when somebody says "why?" or "wow", or asks what stands before it after `?`. `? …` stands for
 * whatever they say to a question that the answer ended with. Before the answers
 * may also stand `only:` with a pattern of words that have to come up, `then:` with a subject that
 * the speaker goes on to, and `about: the app`. `on:` with a subject, and no answer, goes on from
 * what somebody's mind tells on it.
 */
export const readExchanges = (file: string): Exchange[] =>
  readFileSync(file, 'utf8')
    .split(/\n{2,}/)
    .map((part) => part.split('\n').filter((line) => line !== '' && !line.startsWith('# ')))
    .filter((lines) => lines.length > 0)
    .map(exchangeFrom);
