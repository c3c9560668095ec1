/*
 * Offers two kinds of new chat in a bottom sheet. A character needs only its form opened, while a
 * world is created first and then opened by the id that comes back. Both paths wait for the sheet
 * to close before they navigate.
 */
import { router } from 'expo-router';

import { useCreatePendingChat } from '@/chat/chatQueries';
import { ChatCreateFlow, ChatType } from '@/chat/chatRecords';
import { markHere } from '@/core/navigation/here';
import { SCREENS } from '@/core/navigation/screens';
import { logFailure } from '@/core/network/logFailure';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';

import { NewChatBottomSheet } from './NewChatBottomSheet';

/** The sheet of the button "new", and where its cards lead. */
export function useNewChat() {
  const sheet = useBottomSheetV2({ isHandle: true });
  const { mutateAsync: createChat } = useCreatePendingChat();

  async function createCharacter() {
    await sheet.closeSheet();
    router.push({
      pathname: SCREENS.CREATE_CHARACTER,
      params: { flow: ChatCreateFlow.SINGLE },
    });
  }

  async function createWorld() {
    await sheet.closeSheet();
    // Taken after the sheet has closed but before the request, so that ifStill compares with the
    // place where the wait began.
    const here = markHere();
    // A rejection here skips the navigation and ends in the catch of the sheet's press handler.
    const { item } = await createChat({ type: ChatType.MULTI });
    here.ifStill(() =>
      router.push({ pathname: SCREENS.WORLD_DETAIL, params: { chatId: item.id } }),
    );
  }

  return {
    openSheet: sheet.openSheet,
    sheet: sheet.renderBottomSheet({
      children: (
        <NewChatBottomSheet
          onPressSingleChat={() => void createCharacter()}
          onPressMultiChat={() =>
            void createWorld().catch((error: unknown) =>
              logFailure('Creating a world failed', error),
            )
          }
        />
      ),
    }),
  };
}
