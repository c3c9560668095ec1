import { useAuthMe } from '@/core/auth/authQueries';

/** Whether the signed-in user made the chat; no, as long as that is unknown. */
export function useIsMyChat(chat: { creator?: { handle: string } } | undefined): boolean {
  const { data: me } = useAuthMe();
  return !!me?.handle && chat?.creator?.handle === me.handle;
}
