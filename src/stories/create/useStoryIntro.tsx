/*
 * Joins the introduction's content to a sheet and returns the opener together with the element.
 * The caller has to render `introSheet` for `openIntro` to show it. The start button only closes
 * the sheet; it does not navigate.
 */
import { useGetConversation } from '@/chat/conversationQueries';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';

import { CreateStoryIntroBottomSheet } from './CreateStoryIntroBottomSheet';

/** The sheet that tells what stories are. */
export function useStoryIntro(conversationId: string) {
  const intro = useBottomSheetV2({ isHandle: true });
  const chat = useGetConversation(conversationId).data?.chat;
  return {
    openIntro: intro.openSheet,
    introSheet: intro.renderBottomSheet({
      children: (
        <CreateStoryIntroBottomSheet
          characterName={chat?.name}
          characterImage={chat?.media.profiles[0]?.url}
          onStart={() => void intro.closeSheet()}
        />
      ),
    }),
  };
}
