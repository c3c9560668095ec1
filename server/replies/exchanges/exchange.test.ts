/*
 * Guards the hand-written pages: an incomplete exchange, a subject that has no words, or a page
 * filed under an id that the seed chats don't know fails here, before it can go unheard in a chat.
 */
import { exchanges, ownExchanges, sharedExchanges } from '.';
import { seedChats } from '../../seed';
import { wordsOf } from '../subjects';

const pages = { anybody: exchanges, ...ownExchanges, ...sharedExchanges };

test.each(Object.entries(pages))('what is written on the page of %s can be read', (_, page) => {
  // An `on` entry goes on from what a mind tells, so it needs follow-ups in place of a phrase and
  // an answer. `then` and `on` are cast from plain text when a page is read, so a misspelt subject
  // only shows up here.
  const isWhole = ({ said, answers, then, on, further }: (typeof exchanges)[number]) =>
    (on ? further.length > 0 : said.length > 0 && answers.length > 0) &&
    [then, on].every((subject) => !subject || wordsOf(subject) instanceof RegExp);
  // Comparing the broken entries with an empty list, not just counting them, makes a failure print
  // the very exchanges to mend.
  expect(page?.filter((exchange) => !isWhole(exchange))).toEqual([]);
});

test('every page belongs to somebody', () => {
  const ids = seedChats.flatMap(({ id, characters }) => [
    id,
    ...(characters ?? []).map((c) => c.id),
  ]);
  // The check runs one way: each page needs an id, but a character or chat without a page passes.
  expect(ids).toEqual(expect.arrayContaining(Object.keys({ ...ownExchanges, ...sharedExchanges })));
});
