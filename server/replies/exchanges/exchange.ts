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
  /** What they add when asked for the reason, or for more. */
  further: string[];
  /** Adds to what they have told on this subject; then nothing has to be said for it. */
  on?: Subject;
}

const ANSWER = /^> /;
const FURTHER = /^>> /;
const REMARK = /^(only|then|about|on): (.+)$/;

function exchangeFrom(lines: string[]): Exchange {
  const remarks = Object.fromEntries(
    lines.flatMap((line) => {
      const [, name = '', text = ''] = REMARK.exec(line) ?? [];
      return name ? [[name, text]] : [];
    }),
  );
  const isSaid = (line: string) => ![ANSWER, FURTHER, REMARK].some((mark) => mark.test(line));
  return {
    said: lines.filter(isSaid),
    answers: lines.filter((line) => ANSWER.test(line)).map((line) => line.slice(2)),
    further: lines.filter((line) => FURTHER.test(line)).map((line) => line.slice(3)),
    ...(remarks.only && { only: new RegExp(remarks.only, 'i') }),
    ...(remarks.then && { then: remarks.then as Subject }),
    ...(remarks.on && { on: remarks.on as Subject }),
    ...(remarks.about && { isAboutTheApp: true }),
  };
}

/**
 * Reads a writer's page. An exchange ends with an empty line: what is said, a way to say it on each
 * line, then the answers, each after `> `, and what can be added to them, after `>> `. Before the
 * answers may stand `only:` with a pattern of words that have to come up, `then:` with a subject
 * that the speaker goes on to, and `about: the app`. `on:` with a subject and lines after `>> `
 * add to what somebody's mind tells on it.
 */
export const readExchanges = (file: string): Exchange[] =>
  readFileSync(file, 'utf8')
    .split(/\n{2,}/)
    .map((part) => part.split('\n').filter((line) => line !== '' && !line.startsWith('# ')))
    .filter((lines) => lines.length > 0)
    .map(exchangeFrom);
