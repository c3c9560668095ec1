/*
 * Places the call button beside the chat's input for conversations that have a midnight call.
 */
import { StyleSheet, View } from 'react-native';

import { useGetConversation } from '@/chat/conversationQueries';
import { SCREENS } from '@/core/navigation/screens';

import { MidnightCallButton } from './MidnightCallButton';

/** The composer's. */
export function ChatMidnightCallButton({ conversationId }: { conversationId: string }) {
  const { data: conversation } = useGetConversation(conversationId);
  // This also covers the time before the conversation has loaded, so no empty space is held for
  // the button.
  if (!conversation?.midnight_call) return null;
  return (
    <View style={styles.beside}>
      <MidnightCallButton isMidnightCall chatId={conversation.chat.id} screen={SCREENS.CHAT_ROOM} />
    </View>
  );
}

const styles = StyleSheet.create({
  beside: { marginEnd: 8, paddingVertical: 3 }, // as high as the field's line
});
