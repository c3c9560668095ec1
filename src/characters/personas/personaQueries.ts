/*
 * Connects the calls of `PersonaApi` to React Query: one hook reads the list into the cache, the
 * others change personas on the server. No change is written into the cached list directly. Each
 * success goes through `refreshPersonas`, which loads list and balances anew, while a failure is
 * logged and leaves both as they were.
 */
import { useMutation, useQuery } from '@tanstack/react-query';

import { logFailure } from '@/core/network/logFailure';
import { queryClient } from '@/core/network/queryClient';
import { refreshBalances } from '@/wallet/pointQueries';

import { PersonaApi } from './PersonaApi';
import type { PersonaUpdate } from './personaRecords';

export const personaKeys = { all: ['personas'] };

/** A slot, and a change of a persona, cost keps. */
function refreshPersonas(): void {
  // By default only queries in use are fetched again; `'all'` also reloads the list while no
  // mounted screen reads it.
  void queryClient.invalidateQueries({ queryKey: personaKeys.all, refetchType: 'all' });
  refreshBalances();
}

export function usePersonas() {
  return useQuery({ queryKey: personaKeys.all, queryFn: () => PersonaApi.getPersonas() });
}

/**
 * Hands out `mutateAsync` alone, so a failed save also rejects the caller's promise after
 * `onError` has logged it.
 */
export function usePutPersona() {
  return useMutation({
    mutationFn: ({ id, dto }: { id: string; dto: PersonaUpdate }) =>
      PersonaApi.updatePersonas(id, dto),
    onSuccess: refreshPersonas,
    onError: (error) => logFailure('Saving a persona failed', error),
  }).mutateAsync;
}

export function usePurchasePersonaSlot() {
  return useMutation({
    mutationFn: () => PersonaApi.purchaseSlot(),
    onSuccess: refreshPersonas,
    onError: (error) => logFailure('Buying a persona slot failed', error),
  });
}

export function useDeletePersona() {
  return useMutation({
    mutationFn: (id: string) => PersonaApi.deletePersona(id),
    onSuccess: refreshPersonas,
    onError: (error) => logFailure('Deleting a persona failed', error),
  });
}
