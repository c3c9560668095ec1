/*
 * Offers two ways into a chat: going on with the earlier conversation or starting a new one. It
 * keeps no state and only passes each press to the matching callback.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Typography } from '@/design/Typography';

/**
 * Neither button closes the sheet by itself, so closing and moving on belong in these callbacks.
 */
interface BeforeChatBottomSheetProps {
  continueChat: () => void;
  startNewChat: () => void;
}

/** Asked when the user already has a conversation with the chat. */
export function BeforeChatBottomSheet({ continueChat, startNewChat }: BeforeChatBottomSheetProps) {
  const { t } = useTranslation();

  return (
    <View style={styles.sheet}>
      <Typography variant="heading2" role="heading">
        {t('chat.beforeChat.continueYourChat')}
      </Typography>
      <Typography variant="caption" color={colors.white[60]}>
        {t('chat.beforeChat.chattedBefore')}
      </Typography>
      <View style={styles.buttons}>
        <Radius100Button
          onPress={continueChat}
          backgroundColor={colors.white[100]}
          textColor={colors.black[100]}
          style={styles.button}
        >
          {t('chat.beforeChat.continue')}
        </Radius100Button>
        <Radius100Button onPress={startNewChat} style={styles.button}>
          {t('chat.startNewChat')}
        </Radius100Button>
      </View>
    </View>
  );
}

/**
 * Both buttons take flex 1, so they share the row equally, less the gap of 8, however long their
 * translated labels are.
 */
const styles = StyleSheet.create({
  sheet: { gap: 8, paddingTop: 8, paddingHorizontal: 16 },
  buttons: { flexDirection: 'row', gap: 8, marginTop: 16 },
  button: { flex: 1 },
});
