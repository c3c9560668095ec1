import { useLocalSearchParams } from 'expo-router';

import { useGetChatPermissions } from '@/chat/chatQueries';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { KeyboardView } from '@/design/frames/KeyboardView';
import { WorldDetailLoading } from '@/worlds/detail/WorldDetailLoading';

import { EditWorldDetailTemplate } from './EditWorldDetailTemplate';

export function EditWorldDetailPage() {
  const {
    chatId = '',
    from,
    flow,
  } = useLocalSearchParams<{ chatId?: string; from?: string; flow?: string }>();
  const permissions = useGetChatPermissions(chatId).data?.item;

  if (!permissions?.can_edit) {
    return (
      <DefaultTemplate>
        <WorldDetailLoading />
      </DefaultTemplate>
    );
  }
  return (
    <KeyboardView>
      <DefaultTemplate showBottomEdge={false}>
        <EditWorldDetailTemplate key={chatId} chatId={chatId} from={from} flow={flow} />
      </DefaultTemplate>
    </KeyboardView>
  );
}
