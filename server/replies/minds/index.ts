import type { Mind } from '../mindRecords';
import { ensembles } from './ensembles';
import { everyday } from './everyday';
import { fantasy } from './fantasy';
import { frontiers } from './frontiers';
import { mystery } from './mystery';
import { romance } from './romance';
import { worlds } from './worlds';

/** By character id. */
export const minds: Partial<Record<string, Mind>> = {
  ...romance,
  ...fantasy,
  ...frontiers,
  ...mystery,
  ...everyday,
  ...worlds,
  ...ensembles,
};
