/*
 * Lets the user choose whom to play before entering a chat. The persona manager supplies the list
 * and the current choice, PersonaList shows them and reports presses, and Continue hands the
 * chosen id to the chat flow and closes the sheet. A persona that newly appears in the list
 * becomes the choice by itself.
 */
import { router } from 'expo-router';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { BasicButton } from '@/design/controls/BasicButton';
import { Typography } from '@/design/Typography';

import { PersonaList } from './PersonaList';
import type { Persona } from './personaRecords';
import { type ChatPersonaFlowOptions, useChatPersonaFlow } from './useChatPersonaFlow';
import { useNewPersonaSelected } from './useNewPersonaSelected';
import { usePersonaManager } from './usePersonaManager';

/**
 * The options of the flow are props of the sheet as well. Those not named in the component's
 * parameters are gathered in flow and passed on to useChatPersonaFlow.
 */
interface PersonaSelectBottomSheetProps extends Omit<ChatPersonaFlowOptions, 'chatPersona'> {
  /** Sent in the user's name once the room is open. */
  firstMessage?: string;
  onClose: () => void;
  /** The persona that comes with the chat. */
  chatDefaultPerson?: Persona | null;
  /** The user made the chat, so its persona is already one of the user's own. */
  isCreator?: boolean;
}

export function PersonaSelectBottomSheet({
  firstMessage,
  onClose,
  chatDefaultPerson,
  isCreator = false,
  ...flow
}: PersonaSelectBottomSheetProps) {
  const { t } = useTranslation();
  const { personas, selectedPersonaId, setSelectedPersonaId, canAddSlot, isLoading } =
    usePersonaManager();
  const { navigateToChatRoomWithPersona } = useChatPersonaFlow(flow);
  // Given the user's own personas only, so the one that comes with the chat does not count as
  // newly added.
  useNewPersonaSelected(personas, setSelectedPersonaId);

  // Put in front of the user's own personas. For the creator it is already among those, and adding
  // it again would show it twice under the same key.
  const offered = chatDefaultPerson && !isCreator ? [chatDefaultPerson] : [];

  // The spinner replaces just the list, so title and button stay in place while personas load. If
  // there are none after loading, the chat's persona can still be offered. Continue is disabled
  // for as long as no id is selected.
  return (
    <View style={styles.sheet}>
      <Typography variant="heading2" role="heading">
        {t('persona.select.title')}
      </Typography>
      <Typography variant="caption" color={colors.white[60]} style={styles.subtitle}>
        {t('persona.select.subtitle')}
      </Typography>
      <ScrollView style={styles.list} contentContainerStyle={styles.cards}>
        {isLoading ? (
          <ActivityIndicator size="large" color={colors.white[60]} style={styles.spinner} />
        ) : (
          <PersonaList
            activePersonas={[...offered, ...(personas ?? [])]}
            selectedPersonaId={selectedPersonaId}
            setSelectedPersonaId={setSelectedPersonaId}
            handleEditPersona={(personaId) =>
              router.push({ pathname: SCREENS.PERSONA_EDIT, params: { personaId } })
            }
            canAddSlot={canAddSlot}
            chatPersona={chatDefaultPerson}
            closeBottomSheet={onClose}
          />
        )}
      </ScrollView>
      <BasicButton
        title={t('persona.select.continue')}
        disabled={selectedPersonaId === ''}
        style={styles.button}
        onPress={() => {
          // The choice and the first message are handed over before onClose is called, as the
          // caller may remove the sheet then.
          navigateToChatRoomWithPersona({ personaId: selectedPersonaId, firstMessage });
          onClose();
        }}
      />
    </View>
  );
}

/**
 * Sheet and list may both shrink, so a long list scrolls within the height that is left and the
 * button below it stays in view.
 */
const styles = StyleSheet.create({
  sheet: { flexShrink: 1, paddingTop: 8, paddingHorizontal: 16 },
  subtitle: { marginTop: 4 },
  list: { flexShrink: 1, marginVertical: 16 },
  cards: { gap: 8, paddingVertical: 1 },
  spinner: { height: 160 },
  button: { height: 52 },
});
