import { StyleSheet, View } from 'react-native';

import type { Conversation } from '@/chat/conversationRecords';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

/** Above the oldest message: who wrote the character, and what it is about. */
export function ChatProfile({ chat }: { chat: Conversation['chat'] | undefined }) {
  const { t } = useTranslation();
  return (
    <View>
      <View style={styles.author}>
        <Typography variant="smallCaption" color={colors.white[40]} align="center">
          {t('chat.profile.writtenBy')}
        </Typography>
        <Typography variant="smallCaption" color={colors.white[80]} align="center">
          @{chat?.handle}
        </Typography>
      </View>
      <View style={styles.card}>
        <Typography variant="profile1">{chat?.name}</Typography>
        {chat?.sub_title && (
          <Typography variant="caption" color={colors.white[60]}>
            {chat.sub_title}
          </Typography>
        )}
        {chat?.biography && (
          <Typography variant="bio" color={colors.white[80]} lineHeight={17}>
            {chat.biography}
          </Typography>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  author: { alignItems: 'center', gap: 4, marginVertical: 24 },
  card: {
    gap: 8,
    width: '70%',
    marginStart: 12,
    marginBottom: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: colors.black[90],
  },
});
