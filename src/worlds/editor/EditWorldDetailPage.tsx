/*
 * Guards the world editor: from the route's chatId and the permissions query it chooses between
 * the detail page, a loading view and the editor.
 */
import { Redirect, useLocalSearchParams } from 'expo-router';

import { useGetChatPermissions } from '@/chat/chatQueries';
import { SCREENS } from '@/core/navigation/screens';
import { isFinal } from '@/core/network/failure';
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
  const { data, error } = useGetChatPermissions(chatId);
  const permissions = data?.item;

  // Permissions that have arrived decide alone, even if an error stands beside them. Without them
  // only a final error refuses; any other keeps the loading view.
  const isRefused = permissions ? !permissions.can_edit : isFinal(error);
  if (chatId === '' || isRefused) {
    return <Redirect href={{ pathname: SCREENS.WORLD_DETAIL, params: { chatId } }} />;
  }
  if (!permissions) {
    return (
      <DefaultTemplate>
        <WorldDetailLoading />
      </DefaultTemplate>
    );
  }
  // The key remounts the editor when chatId changes, so no state carries over from one chat to the
  // next.
  return (
    <KeyboardView>
      <DefaultTemplate showBottomEdge={false}>
        <EditWorldDetailTemplate key={chatId} chatId={chatId} from={from} flow={flow} />
      </DefaultTemplate>
    </KeyboardView>
  );
}
