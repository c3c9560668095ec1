import { useState } from 'react';

import type { Persona } from './personaRecords';

/** A persona that was added while the user chooses is the one the user wants. */
export function useNewPersonaSelected(
  personas: Persona[] | undefined,
  select: (id: string) => void,
): void {
  const [known, setKnown] = useState(personas);
  if (!personas?.length || personas === known) return;
  setKnown(personas);
  const added = known && personas.find(({ id }) => !known.some((persona) => persona.id === id));
  if (added) select(added.id);
}
