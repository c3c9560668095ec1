import { Emitter } from '@/emitter';

export const FOLLOW_EVENT = { REFRESH_FOLLOWING_LIST: 'REFRESH_FOLLOWING_LIST' } as const;

/** Tells the list of followed creators that one of them was unfollowed elsewhere. */
export const FollowEventEmitter = new Emitter<{ REFRESH_FOLLOWING_LIST: [] }>();
