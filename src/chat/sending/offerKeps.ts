/*
 * Leads a user who can't pay towards more points: in the open room through the shop's check point,
 * with the details of this chat, and elsewhere with just a toast.
 */
import { conversationKeys } from '@/chat/conversationQueries';
import type { Conversation } from '@/chat/conversationRecords';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { i18n } from '@/core/i18n/i18n';
import { isInFront } from '@/core/navigation/here';
import { SCREENS } from '@/core/navigation/screens';
import { queryClient } from '@/core/network/queryClient';
import { showToast } from '@/design/toasts/toast';
import { handleCheckPoint } from '@/wallet/upsell/shopNavigator';

/** Whoever has this much can pay for any message. */
const ENOUGH_KEPS = 100;

/** For a message or a new reply that the user can't pay for. */
export function offerKeps(conversationId: string): void {
  // The request may fail after the user has moved on, and an offer about this chat would then come
  // up over another screen.
  if (!isInFront(SCREENS.CHAT_ROOM, { conversationId })) {
    return showToast({ type: 'customErrorToast', text1: i18n.t('shop.needMoreKeps') });
  }
  const detail = conversationKeys.detail(conversationId);
  // Read from the cache without fetching; if the conversation is not there, the offer goes ahead
  // with its chat fields undefined.
  const chat = queryClient.getQueryData<Conversation>(detail)?.chat;
  handleCheckPoint(ENOUGH_KEPS, {
    name: chat?.name,
    profileUrl: chat?.media.profiles[0]?.url,
    tags: chat?.tags,
    chatId: chat?.id,
    openEventName: STATISTICS_EVENTS.VIEW_GET_MORE_KEPS_MODAL,
    clickEventName: STATISTICS_EVENTS.TAP_GET_MORE_KEPS_MODAL,
    property: { type: 'regenerate' },
  });
}
