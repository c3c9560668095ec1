/*
 * Puts a header with a title and a back button over a chat's comments, and looks the chat up for
 * its tags and for whether it is the user's own.
 */
import { useGetPublicChat, useGetUserChat } from '@/chat/chatQueries';
import { useIsMyChat } from '@/comments/useIsMyChat';
import { useTranslation } from '@/core/i18n/useTranslation';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';

import { CharacterCommentsTab } from './CharacterCommentsTab';

interface ChatCommentsTemplateProps {
  chatId: string;
  editedId?: string;
}

export function ChatCommentsTemplate({ chatId, editedId }: ChatCommentsTemplateProps) {
  const { t } = useTranslation();
  const { data: own } = useGetUserChat(chatId);
  const { data: published } = useGetPublicChat(chatId);
  // The user's own record wins over the published one. Until one of them arrives, the comments
  // render with an empty list of tags.
  const chat = own?.item ?? published?.item;
  const isMyCharacter = useIsMyChat(chat);

  return (
    <>
      <BackButtonHeader title={t('character.comments.comments')} />
      <CharacterCommentsTab
        chatId={chatId}
        characterTags={chat?.tags ?? []}
        isMyCharacter={isMyCharacter}
        editedId={editedId}
      />
    </>
  );
}
