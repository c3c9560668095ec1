import type { Chat } from '@/chat/chatRecords';
import { useTranslation } from '@/core/i18n/useTranslation';
import { Radius100Button } from '@/design/controls/Radius100Button';

import { SheetFooter } from './SheetFooter';
import { useStartChat } from './useStartChat';

interface WorldDetailSheetFooterProps {
  chat: Chat;
  isCanEdit: boolean;
  onMeasureHeight: (height: number) => void;
}

export function WorldDetailSheetFooter({
  chat,
  isCanEdit,
  onMeasureHeight,
}: WorldDetailSheetFooterProps) {
  const { t } = useTranslation();
  const { onPressStartChat, personaSheet } = useStartChat({ chat, isCreator: isCanEdit });
  return (
    <SheetFooter onMeasureHeight={onMeasureHeight}>
      <Radius100Button onPress={onPressStartChat}>
        {t('character.detail.sendMessage')}
      </Radius100Button>
      {personaSheet}
    </SheetFooter>
  );
}
