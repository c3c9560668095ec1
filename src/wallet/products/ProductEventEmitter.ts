import { Emitter } from '@/emitter';

export const PRODUCT_EVENT = { PRODUCT_REFETCH: 'PRODUCT_REFETCH' } as const;

/** Says that the packs and their offers are no longer what they were. */
export const ProductEventEmitter = new Emitter<{ PRODUCT_REFETCH: [] }>();
