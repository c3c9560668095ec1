/*
 * Builds one lookup from character id to the exchanges that belong to that character alone. The
 * themed tables are merged first, then the ids in `minds` are walked, so an id found only in a
 * themed table never reaches the result. Each list starts with the written exchanges, followed by
 * one exchange for each of the mind's `things` that has a non-empty `ask`. An id with neither
 * still gets an empty array.
 */
import { minds } from '../../minds';
import type { Exchange } from '../exchange';
import { ensembles } from './ensembles';
import { everyday } from './everyday';
import { fantasy } from './fantasy';
import { frontiers } from './frontiers';
import { mystery } from './mystery';
import { romance } from './romance';
import { worlds } from './worlds';

/**
 * Spread order matters if two tables share an id: the later table's array replaces the earlier one
 * whole, and the two are not joined. An id in both `romance` and `ensembles` would keep only the
 * `ensembles` list. `Partial` makes a lookup by an unlisted id possibly undefined, which is why
 * the merge below falls back to an empty list.
 */
const written: Partial<Record<string, Exchange[]>> = {
  ...romance,
  ...everyday,
  ...fantasy,
  ...frontiers,
  ...mystery,
  ...worlds,
  ...ensembles,
};

/** By character id: what was written for them alone. */
export const ownExchanges: Partial<Record<string, Exchange[]>> = Object.fromEntries(
  Object.entries(minds).map(([id, mind]) => [
    id,
    [
      ...(written[id] ?? []),
      ...(mind?.things ?? []).flatMap(({ ask, answer }) =>
        ask ? [{ said: [ask], answers: [answer] }] : [],
      ),
    ],
  ]),
);
