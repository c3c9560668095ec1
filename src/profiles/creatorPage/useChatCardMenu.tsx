/*
 * Builds the popup menu of a chat card and hands it back in two parts: openMenu shows it, and menu
 * is the element the caller has to render for it to appear. The rows follow from isCreator and the
 * chat's status, worked out again at each render. A tap on a row first hides the menu and then
 * acts: edit navigates from here, while remove and report go to the caller's callbacks.
 */
import { router } from 'expo-router';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { type Chat, ChatStatus } from '@/chat/chatRecords';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { IcEditOutline24 } from '@/design/icons/edit';
import { IcResetOutline24 } from '@/design/icons/reset';
import { IcWarningOutline24 } from '@/design/icons/warning';
import { DrawerBox, type DrawerItem } from '@/design/modals/DrawerBox';
import { useModalV2 } from '@/design/modals/useModalV2';

/**
 * The two hex digits added at the end are the alpha, E5 being about 90% opaque; this needs a base
 * colour written with six digits.
 */
export const WARNING = `${colors.additional.negativeNoti}E5`;

interface ChatCardMenuOptions {
  chat?: Chat;
  isCreator: boolean;
  onRemove: () => void;
  onReport: () => void;
}

/** What one can do with a card of the creator's page. */
export function useChatCardMenu({ chat, isCreator, onRemove, onReport }: ChatCardMenuOptions) {
  const { t } = useTranslation();
  // The card stands 16 above the safe area: an inset of 34 puts it 50 from the bottom edge.
  const { bottom } = useSafeAreaInsets();
  const { setIsModal, renderModal } = useModalV2({
    style: styles.layer,
    childrenStyle: [styles.card, { bottom: bottom + 16 }],
  });
  // Returns a handler and runs nothing yet. Hiding comes first, so that the menu is not left
  // standing over the sheet or screen that act opens.
  const closing = (act: () => void) => () => {
    setIsModal(false);
    act();
  };

  const edit = () =>
    router.push({
      pathname: SCREENS.EDIT_WORLD_DETAIL,
      params: { chatId: chat?.id, from: SCREENS.MY },
    });
  // While no chat is given its status is undefined, which differs from PROCESSING, so a creator
  // gets the edit row then too.
  const canEdit = isCreator && chat?.status !== ChatStatus.PROCESSING;
  // A condition that fails leaves false in its place, which is filtered out before the list
  // reaches DrawerBox. Someone who is not the creator is left with the report row alone.
  const rows: (DrawerItem | false)[] = [
    isCreator && {
      label: t('common.remove'),
      icons: <IcResetOutline24 />,
      onPress: closing(onRemove),
    },
    canEdit && { label: t('common.edit'), icons: <IcEditOutline24 />, onPress: closing(edit) },
    {
      label: t('common.report'),
      icons: <IcWarningOutline24 color={WARNING} />,
      color: WARNING,
      onPress: closing(onReport),
    },
  ];

  return {
    openMenu: () => setIsModal(true),
    menu: renderModal({
      children: <DrawerBox labelList={rows.filter((row) => row !== false)} />,
    }),
  };
}

const styles = StyleSheet.create({
  layer: { alignItems: 'flex-end', justifyContent: 'flex-end' },
  card: { position: 'absolute', end: 16, minWidth: 180 },
});
