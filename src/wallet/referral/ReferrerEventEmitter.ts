import { Emitter } from '@/emitter';

export const REFERRER_EVENT = { REFERRER_SIGNUP: 'REFERRER_SIGNUP' } as const;

/** Says that somebody signed up with the user's code. */
export const ReferrerEventEmitter = new Emitter<{ REFERRER_SIGNUP: [] }>();
