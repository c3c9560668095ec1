import { useState } from 'react';

/** True while the first fetch of a visit runs; later fetches change a list that is in use. */
export function useInitialLoading({ isFetching }: { isFetching: boolean }) {
  const [phase, setPhase] = useState<'before' | 'during' | 'over'>('before');
  if (phase === 'before' && isFetching) setPhase('during');
  if (phase === 'during' && !isFetching) setPhase('over');
  return { initLoading: isFetching && phase !== 'over' };
}
