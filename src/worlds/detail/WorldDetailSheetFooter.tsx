/*
 * Fills the details tab's footer with a call button and a wide chat button. What a press on the
 * chat button does comes from useStartChat, which also returns a sheet that is rendered here
 * beside the row. The footer's height goes up to the parent through SheetFooter.
 */
import { StyleSheet, View } from 'react-native';

import { MidnightCallButton } from '@/call/entry/MidnightCallButton';
import { type Chat, isUnpublished } from '@/chat/chatRecords';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { Radius100Button } from '@/design/controls/Radius100Button';

import { SheetFooter } from './SheetFooter';
import { useStartChat } from './useStartChat';

interface WorldDetailSheetFooterProps {
  chat: Chat;
  /**
   * Picks the label together with the chat's state: an owner of an unpublished world reads
   * "continue to chat setup", anyone else "send message". The press handler is the same for both.
   */
  isCanEdit: boolean;
  /** Where the page was opened from. */
  from?: string;
  onMeasureHeight: (height: number) => void;
}

export function WorldDetailSheetFooter({
  chat,
  isCanEdit,
  from,
  onMeasureHeight,
}: WorldDetailSheetFooterProps) {
  const { t } = useTranslation();
  // personaSheet has to stay in the rendered output below, or the hook would have no place to show
  // it.
  const { onPressStartChat, personaSheet } = useStartChat({ chat, isCreator: isCanEdit, from });
  return (
    <SheetFooter onMeasureHeight={onMeasureHeight}>
      <View style={styles.row}>
        <MidnightCallButton
          chatId={chat.id}
          isMidnightCall={chat.is_voice_call_enabled ?? false}
          screen={SCREENS.WORLD_DETAIL}
          callIconSize={20}
          iconPadding={9}
        />
        <Radius100Button onPress={onPressStartChat} style={styles.button}>
          {t(
            isCanEdit && isUnpublished(chat)
              ? 'character.create.continueToChatSetup'
              : 'character.detail.sendMessage',
          )}
        </Radius100Button>
      </View>
      {personaSheet}
    </SheetFooter>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  button: { flex: 1 },
});
