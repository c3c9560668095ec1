import type { Direction } from './types';

const KEY = 'local.isRtl';
const store = (globalThis as { localStorage?: Storage }).localStorage;

export const direction: Direction = {
  isRtl: store?.getItem(KEY) === 'true',
  request: (isRtl) => store?.setItem(KEY, String(isRtl)),
};
