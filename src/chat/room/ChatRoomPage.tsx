import { useLocalSearchParams } from 'expo-router';

import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { ChatRoomTemplate } from './ChatRoomTemplate';

export function ChatRoomPage() {
  const { conversationId } = useLocalSearchParams<{ conversationId: string }>();
  return (
    <DefaultTemplate>
      <ChatRoomTemplate conversationId={conversationId} />
    </DefaultTemplate>
  );
}
