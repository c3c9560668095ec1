/*
 * Heads the room with the author's handle and a card of the chat. Both come from the
 * conversation's own record, so a single query by `conversationId` feeds them.
 */
import { StyleSheet, View } from 'react-native';

import { useGetConversation } from '@/chat/conversationQueries';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';
import { ProfileBubble } from '@/discovery/explore/ProfileBubble';

import { ChatProfileSkeleton } from './ChatProfileSkeleton';

/** Above the oldest message: who wrote the character, and what it is about. */
export function ChatProfile({ conversationId }: { conversationId: string }) {
  const { t } = useTranslation();
  const { data: conversation } = useGetConversation(conversationId);
  // Tests for data and not for a loading flag, so the skeleton also stays when the query ends
  // without a conversation.
  if (!conversation) return <ChatProfileSkeleton />;

  const { chat } = conversation;
  return (
    <View>
      <View style={styles.author}>
        <Typography variant="smallCaption" color={colors.white[40]} align="center">
          {t('chat.profile.writtenBy')}
        </Typography>
        <Typography variant="smallCaption" color={colors.white[80]} align="center">
          @{chat.handle}
        </Typography>
      </View>
      <ProfileBubble item={chat} from={SCREENS.CHAT_ROOM} style={styles.card} />
    </View>
  );
}

/**
 * `ChatProfileSkeleton` repeats the card's width and start margin; change them together, or the
 * card jumps when the data arrives.
 */
const styles = StyleSheet.create({
  author: { alignItems: 'center', gap: 4, marginVertical: 24 },
  card: { width: '70%', marginStart: 12, marginBottom: 16 },
});
