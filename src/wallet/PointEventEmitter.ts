import { Emitter } from '@/emitter';

export const POINT_EVENT = { REFRESH_POINT: 'REFRESH_POINT' } as const;

/** Says that a purchase may have changed the balances. */
export const PointEventEmitter = new Emitter<{ REFRESH_POINT: [] }>();
