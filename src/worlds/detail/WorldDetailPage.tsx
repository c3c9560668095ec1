/*
 * Reads the route's params and asks for the user's permissions before showing a world, because
 * can_edit decides which copy the template loads.
 */
import { useLocalSearchParams } from 'expo-router';

import { useGetChatPermissions } from '@/chat/chatQueries';
import { isFinal } from '@/core/network/failure';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { MissingWorld } from './MissingWorld';
import { WorldDetailLoading } from './WorldDetailLoading';
import { WorldDetailTemplate } from './WorldDetailTemplate';

export function WorldDetailPage() {
  const {
    chatId = '',
    tab,
    from,
  } = useLocalSearchParams<{ chatId?: string; tab?: string; from?: string }>();
  const { data, error } = useGetChatPermissions(chatId);
  const permissions = data?.item;

  // An error replaces the page only if it is final and no permissions are held; a passing error
  // leaves the skeleton up, and known permissions outlast a failed refetch.
  if (chatId === '' || (!permissions && isFinal(error))) return <MissingWorld error={error} />;
  if (!permissions) {
    return (
      <DefaultTemplate>
        <WorldDetailLoading />
      </DefaultTemplate>
    );
  }
  // A link may name another world while this page is open.
  return (
    <WorldDetailTemplate
      key={chatId}
      chatId={chatId}
      tab={tab}
      from={from}
      canEdit={permissions.can_edit}
    />
  );
}
