/*
 * Lists the personas in one of two modes, decided by `chatId`: without it the cards just show and
 * offer editing, with it they become choices and a start button appears below. The selection lives
 * in `usePersonaManager`, and the cards and the button both read it from there. Editing goes
 * through a sheet first: a card sets `edited` and opens it, and confirming closes it and opens the
 * form.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS, type Screen } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { Typography } from '@/design/Typography';
import { useRankedChatDetail } from '@/discovery/rankedChatQueries';

import { AddSlotCard } from '../AddSlotCard';
import type { Persona } from '../personaRecords';
import { PersonaSelectionCard } from '../PersonaSelectionCard';
import { useNewPersonaSelected } from '../useNewPersonaSelected';
import { usePersonaManager } from '../usePersonaManager';
import { PersonaEditBottomSheet } from './PersonaEditBottomSheet';
import { StartWithPersona } from './StartWithPersona';

interface PersonaListTemplateProps {
  initialPersonaId?: string;
  /** With a chat, the user picks whom to play in a new conversation. */
  chatId?: string;
  entryPoint?: Screen;
}

/** The user's personas: to change them, or to choose one for a chat. */
export function PersonaListTemplate({
  initialPersonaId,
  chatId,
  entryPoint,
}: PersonaListTemplateProps) {
  const { t } = useTranslation();
  const manager = usePersonaManager({ initialPersonaId });
  const { selectedPersonaId, setSelectedPersonaId, isFree } = manager;
  // Called even without a chat, because hooks must run in the same order on every render. As long
  // as there is no data, no persona of the chat is offered.
  const chat = useRankedChatDetail(chatId ?? '').data?.item;
  useNewPersonaSelected(manager.personas, setSelectedPersonaId);

  const own = manager.personas ?? [];
  // The chat's own persona lacks some fields of a `Persona`, so they are set here, marking it as a
  // default one with a filled slot.
  const offered = chat?.persona && { ...chat.persona, is_default: true, is_empty: false, order: 0 };
  // The chat's persona goes first, and an entry with the same id is dropped from the user's own.
  // With own ids a, b, c and b offered, the list is b, a, c, so no card appears twice and the keys
  // stay unique.
  const personas = offered ? [offered, ...own.filter(({ id }) => id !== offered.id)] : own;
  // Undefined if the selected id is not in the list, which disables the start button.
  const selected = personas.find(({ id }) => id === selectedPersonaId);

  // Not reset when the sheet closes: `edit` still needs the id after waiting for that, and the
  // sheet keeps its content on the way out.
  const [edited, setEdited] = useState<Persona>();
  const editSheet = useBottomSheetV2({ isHandle: true });

  function askToEdit(persona: Persona) {
    setEdited(persona);
    editSheet.openSheet();
  }
  // Waits for the sheet to close, so that the form does not open while it is still on top.
  async function edit() {
    await editSheet.closeSheet();
    router.push({ pathname: SCREENS.PERSONA_EDIT, params: { personaId: edited?.id } });
  }

  // Has to stay below all the hooks, since an early return above one would change their order
  // between renders.
  if (manager.isLoading) {
    return <ActivityIndicator size="large" color={colors.white[60]} style={styles.spinner} />;
  }
  // `isOld` first asks whether an initial persona was given. Without that test, no initial persona
  // and no selection would be equal, both being undefined, and would pass for an old choice.
  return (
    <>
      <ScrollView style={styles.list} contentContainerStyle={styles.cards}>
        {chatId && (
          <Typography variant="heading2" role="heading" style={styles.title}>
            {t('persona.select.selectYourPersona')}
          </Typography>
        )}
        {personas.map((persona) => (
          <PersonaSelectionCard
            key={persona.id}
            persona={persona}
            isListMode={!chatId}
            isSelected={persona.id === selectedPersonaId}
            onSelect={() => setSelectedPersonaId(persona.id)}
            onEdit={() => askToEdit(persona)}
          />
        ))}
        {manager.canAddSlot && <AddSlotCard isFree={isFree} />}
        {isFree && (
          <Typography variant="caption" align="center" color={colors.primary.pink}>
            {t('persona.list.benefit')}
          </Typography>
        )}
      </ScrollView>
      {chatId && (
        <StartWithPersona
          chatId={chatId}
          chatName={chat?.name}
          entryPoint={entryPoint}
          persona={selected}
          isOld={initialPersonaId !== undefined && selectedPersonaId === initialPersonaId}
        />
      )}
      {editSheet.renderBottomSheet({
        children: edited && (
          <PersonaEditBottomSheet persona={edited} onConfirm={() => void edit()} />
        ),
      })}
    </>
  );
}

const styles = StyleSheet.create({
  spinner: { flex: 1 },
  list: { flex: 1 },
  title: { marginBottom: 8 },
  cards: { gap: 12, padding: 16 },
});
