/*
 * Reads the chat's id from the route and shows that friend in the standard frame.
 */
import { useLocalSearchParams } from 'expo-router';

import { colors } from '@/design/colors';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';

import { FriendDetailTemplate } from './FriendDetailTemplate';

export function FriendDetailPage() {
  const { chatId = '' } = useLocalSearchParams<{ chatId?: string }>();
  // The id is the key too, so a change of friend mounts a new template, with fresh sheets and
  // effects.
  return (
    <DefaultTemplate showTopEdge={false} bottomEdgeColor={colors.gray[6]}>
      <FriendDetailTemplate key={chatId} chatId={chatId} />
    </DefaultTemplate>
  );
}
