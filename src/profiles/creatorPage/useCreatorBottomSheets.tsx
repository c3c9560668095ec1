/*
 * Holds the four bottom sheets that the menus of a creator's page open: block and report for the
 * creator, remove and report for a chat. Each sheet has its own state, so opening one does not
 * touch the others. The caller renders renderBottomSheets() once and opens a sheet through the
 * returned functions. What a sheet acts on is read from the current props, so selectChat has to be
 * set by the time a chat sheet is opened.
 */
import { router } from 'expo-router';

import { RemoveCharacterForm } from '@/characters/RemoveCharacterForm';
import { useDeleteChat } from '@/chat/chatQueries';
import type { Chat } from '@/chat/chatRecords';
import { BlockCreatorBottomSheet } from '@/comments/moderation/BlockCreatorBottomSheet';
import { ReportBottomSheet } from '@/comments/moderation/ReportBottomSheet';
import { ReportCreatorBottomSheet } from '@/comments/moderation/ReportCreatorBottomSheet';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import type { CreatorProfileItem } from '@/profiles/creators/creatorRecords';

interface CreatorBottomSheetsOptions {
  /** The chat whose menu was opened last. */
  selectChat?: Chat;
  /**
   * Without a profile neither creator sheet is rendered; the same goes for the two chat sheets
   * without selectChat.
   */
  creatorProfile?: CreatorProfileItem;
}

/** What the menus of a creator's page lead to. */
export function useCreatorBottomSheets({ selectChat, creatorProfile }: CreatorBottomSheetsOptions) {
  const { t } = useTranslation();
  const block = useBottomSheetV2({ isHandle: true });
  const reportCreator = useBottomSheetV2({ isHandle: true });
  const remove = useBottomSheetV2({ isHandle: true });
  const reportChat = useBottomSheetV2({ isHandle: true });
  const { mutateAsync: deleteChat } = useDeleteChat();

  // The two creator sheets identify the creator differently: blocking takes the handle, reporting
  // takes the id. They are not interchangeable, although both props are called creatorId.
  const renderBottomSheets = () => (
    <>
      {creatorProfile &&
        block.renderBottomSheet({
          children: (
            <BlockCreatorBottomSheet
              title={t('character.creator.blockCreator', { name: creatorProfile.nickname })}
              btnLabel={t('character.detail.block')}
              creatorId={creatorProfile.handle}
              closeSheet={() => void block.closeSheet()}
              onPressBack={() => {
                // The closing is not awaited, so the page goes back right away instead of after
                // the sheet has gone.
                void block.closeSheet();
                router.back();
              }}
            />
          ),
        })}
      {creatorProfile &&
        reportCreator.renderBottomSheet({
          children: (
            <ReportCreatorBottomSheet
              creatorId={creatorProfile.id}
              handleClose={() => void reportCreator.closeSheet()}
            />
          ),
        })}
      {selectChat &&
        remove.renderBottomSheet({
          children: (
            <RemoveCharacterForm
              profileImg={selectChat.chat_media.profiles[0]?.url}
              onClose={() => void remove.closeSheet()}
              onRemove={async () => {
                // The sheet closes after the server has deleted the chat. If the request fails,
                // the await throws, the next line is skipped and the sheet stays open.
                await deleteChat(selectChat.id);
                void remove.closeSheet();
              }}
            />
          ),
        })}
      {selectChat &&
        reportChat.renderBottomSheet({
          children: (
            <ReportBottomSheet
              chatId={selectChat.id}
              tags={selectChat.tags}
              screen={SCREENS.CREATOR_DETAIL}
              handleClose={() => void reportChat.closeSheet()}
            />
          ),
        })}
    </>
  );

  // The names do not all tell which sheet they open: openSheet is the block sheet,
  // reportBottomSheetOpen reports the creator and reportCharacterBottomSheetOpen reports the chat.
  return {
    renderBottomSheets,
    openSheet: block.openSheet,
    reportBottomSheetOpen: reportCreator.openSheet,
    removeBottomSheetOpen: remove.openSheet,
    reportCharacterBottomSheetOpen: reportChat.openSheet,
  };
}
