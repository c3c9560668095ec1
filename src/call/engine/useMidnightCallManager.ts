import { useEffect, useState, useSyncExternalStore } from 'react';

import { useMidnightCallSession } from '@/call/useMidnightCallSession';
import { usePoint } from '@/wallet/pointQueries';

import { type CallOptions, createMidnightCall } from './midnightCall';

/** Runs the call of a screen, and tells it of the balance and of the server's session. */
export function useMidnightCallManager(options: CallOptions) {
  const [call] = useState(() => createMidnightCall(options));
  const state = useSyncExternalStore(call.subscribe, call.getState);
  const { session, refetchSession } = useMidnightCallSession(options);
  const { data: point, refetch } = usePoint();
  const [isBalanceKnown, setBalanceKnown] = useState(false);
  const balance = isBalanceKnown ? point?.item.current_amount : undefined;
  const status = session?.status;

  useEffect(() => call.open(), [call]);
  // The call before this one may have been charged a moment ago.
  useEffect(() => void refetch().finally(() => setBalanceKnown(true)), [refetch]);
  useEffect(() => {
    if (balance !== undefined) call.setBalance(balance);
  }, [call, balance]);
  useEffect(() => {
    if (status) call.updateState(status);
  }, [call, status]);

  return { call, state, userPoint: balance ?? 0, isBalanceKnown, refetchSession };
}
