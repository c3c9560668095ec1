import { readdirSync } from 'node:fs';
import path from 'node:path';

import { type Exchange, readExchanges } from './exchange';

/** The pages of a folder, by their names. */
function pagesOf(folder: string): Partial<Record<string, Exchange[]>> {
  const at = path.join(__dirname, folder);
  return Object.fromEntries(
    readdirSync(at).map((file) => [path.parse(file).name, readExchanges(path.join(at, file))]),
  );
}

/** What anybody can be asked or told. */
export const exchanges: Exchange[] = Object.values(pagesOf('anybody')).flatMap(
  (page) => page ?? [],
);

/** By character id: what was written for them alone. */
export const ownExchanges = pagesOf('own');

/** By chat id: what a whole company is asked, and how they answer together. */
export const sharedExchanges = pagesOf('shared');
