/*
 * Remembers the last network state and tells listeners when it turns from gone to connected. The
 * library's events and one query at load both go through `take`.
 */
import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

import { Emitter } from '@/emitter';

import type { Network } from './types';

const changes = new Emitter<{ return: [] }>();
/**
 * Counts as connected until a state arrives, so a first connected state is not told as a return.
 */
let isConnected = true;

function take(state: NetworkState): void {
  const wasConnected = isConnected;
  // An undefined state counts as connected; only an explicit false means gone.
  isConnected = state.isConnected !== false;
  if (isConnected && !wasConnected) changes.emit('return');
}

addNetworkStateListener(take);
// A failed query leaves the state as it was.
getNetworkStateAsync().then(take, () => undefined);

export const network: Network = {
  isConnected: () => isConnected,
  onReturn: (listener) => changes.on('return', listener),
};
