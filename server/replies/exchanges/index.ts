import { advice } from './advice';
import { daily } from './daily';
import type { Exchange } from './exchange';
import { ideas } from './ideas';
import { knowledge } from './knowledge';
import { past } from './past';
import { smallTalk } from './smallTalk';
import { tastes } from './tastes';
import { us } from './us';

/** What anybody can be asked or told. */
export const exchanges: Exchange[] = [
  ...[daily, tastes, ideas, past, us, advice, smallTalk, knowledge].flat(),
];
