/** What `npm run teach` teaches the sentence model with. */
import { exchanges, ownExchanges, sharedExchanges } from '../server/replies/exchanges';
import type { Exchange } from '../server/replies/exchanges/exchange';
import { phraseOf } from '../server/replies/exchanges/meant';
import { createTokenizer } from '../server/replies/meaning/tokens';
import { readPieces } from '../server/replies/meaning/weights';

const tokensOf = createTokenizer(readPieces());
const speechOf = (answer: string) =>
  answer
    .replace(/\*[^*]*\*|["“”]/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();

/** Ways to say one thing, and its answers, as the numbers of their words. */
const lessonOf = (page: string, { said, answers }: Exchange) => ({
  page,
  said: said.map((each) => tokensOf(phraseOf(each))),
  answers: answers.map((each) => tokensOf(speechOf(each))),
});

const pages = Object.entries({ anybody: exchanges, ...ownExchanges, ...sharedExchanges });
const lessons = pages.flatMap(([page, list = []]) =>
  list
    .flatMap((exchange) => [exchange, ...exchange.further])
    .filter(({ said }) => said.length > 1)
    .map((exchange) => lessonOf(page, exchange)),
);
console.info(JSON.stringify(lessons));
