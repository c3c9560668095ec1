/*
 * Asks for a typed word before a conversation is deleted. The typed text decides what the main
 * button does: without the word it reveals a hint, with it the deletion runs. A success shows a
 * toast and leads back out of the room, while a failure leaves the sheet and the typed text as
 * they are.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDeleteConversation } from '@/chat/conversationQueries';
import { useTranslation } from '@/core/i18n/useTranslation';
import { markHere } from '@/core/navigation/here';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { KepTextInput } from '@/design/controls/KepTextInput';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { showToast } from '@/design/toasts/toast';
import { Typography } from '@/design/Typography';
import { font } from '@/design/typographyStyles';

/** The same in every language. */
const WORD = 'delete';

interface ChatRoomDeleteProps {
  conversationId: string;
  handleClose: () => void;
}

export function ChatRoomDelete({ conversationId, handleClose }: ChatRoomDeleteProps) {
  const { t } = useTranslation();
  // The promise form is needed: it rejects on failure, which lets the removal below stop before
  // the toast and the navigation.
  const { mutateAsync: deleteConversation } = useDeleteConversation();
  const [text, setText] = useState('');
  const [isErrorShown, setErrorShown] = useState(false);
  // Case is ignored, so "Delete" passes, but spaces are not trimmed: "delete " does not.
  const isConfirmed = text.toLowerCase() === WORD;

  const removal = useOneAtATime(async () => {
    // Taken before the await, while the user is still on the screen where the deletion was asked
    // for.
    const here = markHere();
    try {
      await deleteConversation(conversationId);
    } catch {
      return; // the sheet stays open for another try
    }
    showToast({ type: 'customSuccessToast', text1: t('chatRoom.chatDeleted') });
    // Going back is left to the mark, because the user may have moved on during the request and a
    // plain back would then leave some other screen.
    here.whenBack(() => router.back());
  });

  // The main button looks inactive without the word but stays pressable, since that press is what
  // brings up the hint. It is disabled only while a deletion runs.
  return (
    <View style={styles.sheet}>
      <Typography variant="heading2" role="heading">
        {t('chat.removeThisConversationQuestion')}
      </Typography>
      <Typography variant="caption" color={colors.white[40]}>
        {t('chatRoom.allMemoriesDeleted')}
      </Typography>
      <KepTextInput
        value={text}
        onChangeText={setText}
        placeholder={WORD}
        placeholderTextColor={colors.white[20]}
        autoCapitalize="none"
        autoCorrect={false}
        aria-label={t('chatRoom.enterDeleteToConfirm')}
        style={styles.input}
      />
      <Typography variant="smallCaption" style={styles.error} role="alert">
        {isErrorShown ? t('chatRoom.enterDeleteToConfirm') : ''}
      </Typography>
      <Radius20Button
        onPress={isConfirmed ? removal.run : () => setErrorShown(true)}
        disabled={removal.isRunning}
        backgroundColor={isConfirmed ? colors.primary.pink : colors.white[20]}
        style={styles.button}
      >
        {t('chat.removeThisConversation')}
      </Radius20Button>
      <Radius20Button onPress={handleClose} backgroundColor="transparent" style={styles.button}>
        {t('chatRoom.goBack')}
      </Radius20Button>
    </View>
  );
}

/**
 * The error line keeps its 16 points even when empty, so the buttons do not jump when the hint
 * appears.
 */
const styles = StyleSheet.create({
  sheet: { gap: 8, paddingTop: 8, paddingHorizontal: 16 },
  input: {
    marginTop: 24,
    paddingVertical: 8,
    color: colors.white[100],
    ...font('Montserrat-ExtraBold'),
    fontSize: 32,
    outlineWidth: 0,
  },
  error: { minHeight: 16, marginBottom: 16, color: colors.additional.negativeNoti, opacity: 0.9 },
  button: { height: 52 },
});
