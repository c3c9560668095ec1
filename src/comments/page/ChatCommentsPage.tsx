/*
 * Reads the chat id and an optional comment to edit from the route, and shows that chat's comments
 * inside the page frame. With a missing or empty chat id the frame stays empty.
 */
import { useLocalSearchParams } from 'expo-router';

import { colors } from '@/design/colors';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { KeyboardView } from '@/design/frames/KeyboardView';

import { ChatCommentsTemplate } from './ChatCommentsTemplate';

export function ChatCommentsPage() {
  const { chatId, editedId } = useLocalSearchParams<{ chatId?: string; editedId?: string }>();

  return (
    <DefaultTemplate bottomEdgeColor={colors.gray[6]}>
      {!!chatId && (
        <KeyboardView>
          <ChatCommentsTemplate chatId={chatId} editedId={editedId} />
        </KeyboardView>
      )}
    </DefaultTemplate>
  );
}
