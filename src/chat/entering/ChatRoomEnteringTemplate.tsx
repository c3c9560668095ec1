import { StyleSheet, View } from 'react-native';

import { ChatProfileSkeleton } from '@/chat/bubbles/ChatProfileSkeleton';
import { IcAngleLeftOutline24 } from '@/design/icons/angle';
import { Skeleton } from '@/design/images/Skeleton';

/** Has the shape of the chat room while that loads, so that nothing moves when it takes over. */
export function ChatRoomEnteringTemplate() {
  return (
    <View>
      <View style={styles.header}>
        <IcAngleLeftOutline24 />
        <Skeleton width={36} height={36} borderRadius={18} />
        <Skeleton width={120} height={16} borderRadius={8} />
      </View>
      <View style={styles.relation}>
        <Skeleton width={280} height={14} borderRadius={7} />
      </View>
      <ChatProfileSkeleton />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 52,
    paddingHorizontal: 16,
  },
  relation: { paddingVertical: 8, paddingHorizontal: 16 },
});
