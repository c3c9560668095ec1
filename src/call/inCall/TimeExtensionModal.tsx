/*
 * Lays out the character's picture, a heading with the name and two buttons for the moment the
 * time is up. What it shows comes from the chat record and the translations. It keeps no state and
 * counts no time, so the parent decides when it appears and what each button leads to.
 */
import { StyleSheet, View } from 'react-native';

import { CallPicture } from '@/call/CallPicture';
import type { ConversationChat } from '@/chat/conversationRecords';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Typography } from '@/design/Typography';

import { CallButtons } from './CallBox';

interface TimeExtensionModalProps {
  chat: ConversationChat;
  onEndCall: () => void;
  /**
   * Runs for the second, plain button; the component neither adds keps nor closes itself.
   */
  onGoToShop: () => void;
}

/** The time is up: more keps, or the end. */
export function TimeExtensionModal({ chat, onEndCall, onGoToShop }: TimeExtensionModalProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.sheet}>
      <CallPicture profiles={chat.media.profiles} size={72} />
      <Typography variant="heading2" role="heading" align="center">
        {t('midnightCall.stayOnCallWith', { characterName: chat.name })}
      </Typography>
      <Typography variant="caption" align="center" color={colors.white[60]}>
        {t('midnightCall.extendWithKepsDescription')}
      </Typography>
      <CallButtons
        buttons={[
          { label: t('midnightCall.endCall'), onPress: onEndCall },
          { label: t('midnightCall.getMoreKeps'), isPlain: true, onPress: onGoToShop },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: 12, padding: 16 },
});
