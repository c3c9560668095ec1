import { useState } from 'react';

import { CONSTANTS } from '@/core/constants';

import { usePersonas } from './personaQueries';

/** The user's personas and which of them is chosen. */
export function usePersonaManager({ initialPersonaId }: { initialPersonaId?: string } = {}) {
  const { data: personas, isLoading } = usePersonas();
  const [chosenId, setSelectedPersonaId] = useState('');

  const defaultPersona = personas?.find(({ is_default }) => is_default);
  const initial = personas?.find(({ id }) => id === initialPersonaId);
  const candidateId = (initial ?? defaultPersona ?? personas?.[0])?.id ?? '';
  // The first persona that could be chosen stays chosen, whatever the list becomes.
  if (chosenId === '' && candidateId !== '') setSelectedPersonaId(candidateId);

  const totalSlots = personas?.length ?? 0;
  return {
    personas,
    selectedPersonaId: chosenId || candidateId,
    setSelectedPersonaId,
    defaultPersona,
    totalSlots,
    maxSlots: CONSTANTS.PERSONA_MAX_SLOTS,
    canAddSlot: totalSlots < CONSTANTS.PERSONA_MAX_SLOTS,
    isLoading,
    /** The first slot beside the default persona costs nothing. */
    isFree: totalSlots === 1 && defaultPersona !== undefined,
  };
}
