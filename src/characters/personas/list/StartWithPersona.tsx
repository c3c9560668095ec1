/*
 * Offers a button that opens a confirmation sheet, and starts the conversation once the user
 * agrees. Nothing is navigated before that: the button just opens the sheet, cancelling closes it,
 * and confirming runs `start`.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import type { Screen } from '@/core/navigation/screens';
import { BasicButton } from '@/design/controls/BasicButton';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';

import type { Persona } from '../personaRecords';
import { useChatPersonaFlow } from '../useChatPersonaFlow';
import { PersonaNewChatBottomSheet } from './PersonaNewChatBottomSheet';

interface StartWithPersonaProps {
  chatId: string;
  chatName?: string;
  entryPoint?: Screen;
  /**
   * Absent while nothing in the list is chosen; the button is then disabled and the sheet has no
   * content.
   */
  persona?: Persona;
  /** The user came here with this persona: there is nothing new to start. */
  isOld: boolean;
}

/** The way from a chosen persona into a new conversation. */
export function StartWithPersona({
  chatId,
  chatName,
  entryPoint,
  persona,
  isOld,
}: StartWithPersonaProps) {
  const { t } = useTranslation();
  const { navigateToChatRoomWithPersona } = useChatPersonaFlow({ chatId, entryPoint });
  const sheet = useBottomSheetV2({ isHandle: true });

  // The order matters: the sheet closes first, then the stacked screens are dismissed, and then
  // the chat room opens. Dismissing after the navigation could take the new room away again.
  async function start() {
    await sheet.closeSheet();
    if (!persona) return;
    // Dismissing is skipped when there is nothing to dismiss, such as when this is the first
    // screen of its stack.
    if (router.canDismiss()) router.dismissAll();
    navigateToChatRoomWithPersona({ personaId: persona.id });
  }

  return (
    <View style={styles.bar}>
      <BasicButton
        title={t('persona.list.chatWithSelected')}
        disabled={!persona || isOld}
        onPress={sheet.openSheet}
        style={styles.button}
      />
      {sheet.renderBottomSheet({
        children: persona && (
          <PersonaNewChatBottomSheet
            persona={persona}
            characterName={chatName || t('persona.newChat.thisCharacter')}
            onConfirm={() => void start()}
            onCancel={() => void sheet.closeSheet()}
          />
        ),
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingVertical: 12, paddingHorizontal: 16 },
  button: { height: 52 },
});
