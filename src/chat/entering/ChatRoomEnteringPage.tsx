import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { ChatRoomEnteringTemplate } from './ChatRoomEnteringTemplate';
import { useCreateRoom } from './useCreateRoom';

/** Stands while a new conversation is created, in the shape of the room that follows. */
export function ChatRoomEnteringPage() {
  useCreateRoom();
  return (
    <DefaultTemplate>
      <ChatRoomEnteringTemplate />
    </DefaultTemplate>
  );
}
