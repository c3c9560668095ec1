import { ConversationApi } from '@/chat/ConversationApi';
import { conversationKeys, updateConversation } from '@/chat/conversationQueries';
import { onSignOut } from '@/core/auth/session';
import { queryClient } from '@/core/network/queryClient';
import { listenForSilence } from '@/core/network/silence';
import { updateKepBalance } from '@/wallet/pointQueries';

import { chatStreamingParseData } from './chatStreamingParseData';
import { revealReply } from './reveal';

const open = new Set<AbortController>();
onSignOut(() => open.forEach((connection) => connection.abort()));

/** Reads a reply once, from its start, and shows it as it arrives; gives its text. */
export async function readReply(conversationId: string, messageId: string): Promise<string> {
  const connection = new AbortController();
  open.add(connection);
  const silence = listenForSilence(() => connection.abort());
  let text = '';
  const refreshStages = () =>
    void queryClient.invalidateQueries({
      queryKey: conversationKeys.affectionHistories(conversationId),
    });

  try {
    await chatStreamingParseData({
      res: await ConversationApi.getConversationMessageStreaming(
        conversationId,
        messageId,
        connection.signal,
      ),
      onLife: silence.heard,
      contentHandler(more) {
        text += more;
        revealReply(messageId, text, false);
      },
      handleNotificationMessage: refreshStages,
      handleAffectionInfo(affection_info) {
        updateConversation(conversationId, { affection_info });
        refreshStages();
      },
      handleAffectionRate: (affection_rate) =>
        updateConversation(conversationId, { affection_rate }),
      handleTotalPointAmount: updateKepBalance,
    });
  } finally {
    silence.stop();
    open.delete(connection);
  }
  if (text !== '') revealReply(messageId, text, true);
  return text;
}
