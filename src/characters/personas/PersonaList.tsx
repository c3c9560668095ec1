import type { Persona } from './personaRecords';
import { PersonaSelectionCard } from './PersonaSelectionCard';

interface PersonaListProps {
  activePersonas: Persona[];
  selectedPersonaId: string;
  setSelectedPersonaId: (id: string) => void;
}

export function PersonaList({
  activePersonas,
  selectedPersonaId,
  setSelectedPersonaId,
}: PersonaListProps) {
  return activePersonas.map((persona) => (
    <PersonaSelectionCard
      key={persona.id}
      persona={persona}
      isSelected={persona.id === selectedPersonaId}
      onSelect={() => setSelectedPersonaId(persona.id)}
    />
  ));
}
