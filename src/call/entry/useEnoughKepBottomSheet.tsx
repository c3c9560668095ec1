/*
 * Keeps the conversation that a paid call is about and shows it in a bottom sheet. The caller
 * opens the sheet with a conversation and must also place the render result in its own tree, or
 * nothing appears.
 */
import { useState } from 'react';

import type { Conversation } from '@/chat/conversationRecords';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';

import { EnoughKepBottomSheet } from './EnoughKepBottomSheet';

/** The sheet before a call that costs keps. */
export function useEnoughKepBottomSheet() {
  const [conversation, setConversation] = useState<Conversation>();
  const sheet = useBottomSheetV2({ isHandle: true });

  return {
    openEnoughKepBottomSheet: (next: Conversation) => {
      setConversation(next);
      sheet.openSheet();
    },
    // Gives undefined until the first opening. Closing leaves the conversation in state, so the
    // sheet keeps its content while it goes away.
    renderEnoughKepBottomSheet: () =>
      conversation &&
      sheet.renderBottomSheet({
        children: (
          <EnoughKepBottomSheet
            conversation={conversation}
            onClose={() => void sheet.closeSheet()}
          />
        ),
      }),
  };
}
