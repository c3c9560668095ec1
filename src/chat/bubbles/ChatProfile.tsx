import { StyleSheet, View } from 'react-native';

import type { ConversationChat } from '@/chat/conversationRecords';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';
import { ProfileBubble } from '@/discovery/explore/ProfileBubble';

/** Above the oldest message: who wrote the character, and what it is about. */
export function ChatProfile({ chat }: { chat: ConversationChat }) {
  const { t } = useTranslation();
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
      <ProfileBubble item={chat} style={styles.card} />
    </View>
  );
}

const styles = StyleSheet.create({
  author: { alignItems: 'center', gap: 4, marginVertical: 24 },
  card: { width: '70%', marginStart: 12, marginBottom: 16 },
});
