import { useLocalSearchParams } from 'expo-router';

import { useGetChatPermissions } from '@/chat/chatQueries';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { WorldDetailLoading } from './WorldDetailLoading';
import { WorldDetailTemplate } from './WorldDetailTemplate';

export function WorldDetailPage() {
  const {
    chatId = '',
    tab,
    from,
  } = useLocalSearchParams<{ chatId?: string; tab?: string; from?: string }>();
  const permissions = useGetChatPermissions(chatId).data?.item;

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
