import { useGetConversation } from '@/chat/conversationQueries';

const USUAL_PRICE = 5;

/** What one reply costs in the conversation's mode, in keps. */
export function useReplyPrice(conversationId: string): number {
  const { data: conversation } = useGetConversation(conversationId);
  const { response_mode, response_mode_infos } = conversation ?? {};
  const info = response_mode_infos?.find(({ mode }) => mode === response_mode);
  return info?.required_point ?? USUAL_PRICE;
}
