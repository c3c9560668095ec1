/*
 * Builds what a menu needs to let the user block or report a chat: two drawer rows and a fragment
 * holding the two bottom sheets. Pressing a row only opens its sheet, and the sheet components
 * take it from there with the chat's id, its tags and a screen. The caller has to render `sheets`
 * along with the rows, since the sheets are drawn nowhere else.
 */
import type { Screen } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { IcBlockOutline24 } from '@/design/icons/block';
import { IcInfoOutline24 } from '@/design/icons/info';
import type { DrawerItem } from '@/design/modals/DrawerBox';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';

import { BlockedBottomSheet } from './BlockedBottomSheet';
import { ReportBottomSheet } from './ReportBottomSheet';

/**
 * Appends an alpha of E5, 229 of 255 or about 90% opaque, so the base colour has to be a six-digit
 * hex string.
 */
const WARNING = `${colors.additional.negativeNoti}E5`;

interface ChatModerationOptions {
  chat: { id: string; name: string; tags: string[]; picture?: string };
  /** Where the chat is blocked. */
  screen: Screen;
  /** Where it is reported, if that goes by another name. */
  reportScreen?: Screen;
  /**
   * Runs on the block sheet's `onPressRemove`, not when that sheet is merely closed.
   */
  onBlocked?: () => void;
}

/** What a menu offers against a chat: its rows, and the sheets that they open. */
export function useChatModeration({
  chat,
  screen,
  reportScreen = screen,
  onBlocked,
}: ChatModerationOptions) {
  const { t } = useTranslation();
  const blocking = useBottomSheetV2({ isHandle: true });
  const report = useBottomSheetV2({ isHandle: true });

  const blockRow: DrawerItem = {
    label: t('chat.blockThisChat'),
    icons: <IcBlockOutline24 />,
    onPress: blocking.openSheet,
  };
  const reportRow: DrawerItem = {
    label: t('blocks.report'),
    icons: <IcInfoOutline24 color={WARNING} />,
    color: WARNING,
    onPress: report.openSheet,
  };

  const sheets = (
    <>
      {blocking.renderBottomSheet({
        children: (
          <BlockedBottomSheet
            title={t('chat.blockThisChatQuestion')}
            btnLabel={t('character.detail.block')}
            chatId={chat.id}
            name={chat.name}
            profileImg={chat.picture}
            screen={screen}
            tags={chat.tags}
            closeSheet={() => void blocking.closeSheet()}
            onPressRemove={() => {
              // Closing isn't awaited, so `onBlocked` may run while the sheet is still on its way
              // out.
              void blocking.closeSheet();
              onBlocked?.();
            }}
          />
        ),
      })}
      {report.renderBottomSheet({
        children: (
          <ReportBottomSheet
            chatId={chat.id}
            screen={reportScreen}
            tags={chat.tags}
            handleClose={() => void report.closeSheet()}
          />
        ),
      })}
    </>
  );

  return { blockRow, reportRow, sheets };
}
