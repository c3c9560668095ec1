/*
 * Shows the persona of a conversation, taken from its query, as a card with a pink header and no
 * background.
 */
import { StyleSheet } from 'react-native';

import { ConversationPersonaCard } from '@/characters/personas/ConversationPersonaCard';
import { useGetConversation } from '@/chat/conversationQueries';
import { colors } from '@/design/colors';

const pink = { textColor: colors.primary.pink, iconColor: colors.primary.pink };

/** Who the user is in this conversation; stands with its narration. */
export function RoomPersona({ conversationId }: { conversationId: string }) {
  const { data: conversation } = useGetConversation(conversationId);
  const persona = conversation?.persona;
  // Covers both a conversation that is not loaded yet and one that has no persona; either way the
  // room gets no empty card.
  if (!persona) return null;
  return <ConversationPersonaCard persona={persona} style={styles.persona} headerColor={pink} />;
}

const styles = StyleSheet.create({
  persona: { alignSelf: 'center', backgroundColor: 'transparent' },
});
