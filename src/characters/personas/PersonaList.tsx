/*
 * Lists personas as cards of which one is selected, followed by the card for a new slot if one may
 * be added. The selection lives with the caller: a press reports an id, and the mark moves once
 * that id comes back as a prop.
 */
import { AddSlotCard } from './AddSlotCard';
import type { Persona } from './personaRecords';
import { PersonaSelectionCard } from './PersonaSelectionCard';
import { usePersonaManager } from './usePersonaManager';

interface PersonaListProps {
  /**
   * Shown in the order given. Ids must differ, as they serve as keys and decide which card is
   * selected.
   */
  activePersonas: Persona[];
  selectedPersonaId: string;
  setSelectedPersonaId: (id: string) => void;
  handleEditPersona: (id: string) => void;
  canAddSlot: boolean;
  /** Called when the user leaves for the persona form. */
  closeBottomSheet?: () => void;
  /** The persona that comes with the chat: it is edited with the chat. */
  chatPersona?: Persona | null;
}

export function PersonaList({
  activePersonas,
  selectedPersonaId,
  setSelectedPersonaId,
  handleEditPersona,
  canAddSlot,
  closeBottomSheet,
  chatPersona,
}: PersonaListProps) {
  const { isFree } = usePersonaManager();
  // The chat's persona is not added here; it has to be among activePersonas already, and
  // chatPersona only takes its edit button away. Without one, each card can be edited.
  return (
    <>
      {activePersonas.map((persona) => (
        <PersonaSelectionCard
          key={persona.id}
          persona={persona}
          variant="bottomsheet"
          isSelected={persona.id === selectedPersonaId}
          onSelect={() => setSelectedPersonaId(persona.id)}
          onEdit={() => handleEditPersona(persona.id)}
          closeBottomSheet={closeBottomSheet}
          showEditButton={persona.id !== chatPersona?.id}
        />
      ))}
      {canAddSlot && (
        <AddSlotCard variant="bottomsheet" isFree={isFree} closeBottomSheet={closeBottomSheet} />
      )}
    </>
  );
}
