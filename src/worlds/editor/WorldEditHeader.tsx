/*
 * Draws the editor's top bar with a close button and, for multi chats only, a button that leads to
 * character generation. Closing is left to the caller, so it can step in before the page is left.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { type Chat, ChatType } from '@/chat/chatRecords';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { Touchable } from '@/design/controls/Touchable';
import { BackButtonHeader } from '@/design/frames/BackButtonHeader';
import { IcMagicPenOutline24 } from '@/design/icons/magic';
import { Tooltip } from '@/design/modals/Tooltip';
import { useStorageState } from '@/design/storedState/useStorageState';

interface WorldEditHeaderProps {
  chat: Chat;
  onClose: () => void;
}

export function WorldEditHeader({ chat: { id: chatId, type }, onClose }: WorldEditHeaderProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.header}>
      <BackButtonHeader
        isClose
        title={t('character.creator.createChat')}
        onPressBack={onClose}
        style={styles.title}
      />
      {type === ChatType.MULTI && (
        <GenerateButton
          onPress={() =>
            router.push({ pathname: SCREENS.CHARACTER_GENERATE, params: { chatId, type } })
          }
        />
      )}
    </View>
  );
}

/** Has a character written; a hint says so until it has been tapped away once. */
function GenerateButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  // The key contains no chat id, so a hint dismissed in one world stays away in the others. While
  // storage is being read the value may still be the initial true; checking isReading keeps a
  // dismissed hint from flashing up.
  const [isHintDue, setHintDue, isReading] = useStorageState({
    storageKeyName: 'isChatGenerate',
    initialValue: true,
  });
  const label = t('character.create.generateWithAI');
  // Pressing the pen opens generation without clearing the flag.
  return (
    <Tooltip
      type="right"
      arrowPosition="up"
      content={label}
      isVisible={isHintDue && !isReading}
      onPress={() => setHintDue(false)}
    >
      <Touchable aria-label={label} onPress={onPress} style={styles.generate}>
        <IcMagicPenOutline24 />
      </Touchable>
    </Tooltip>
  );
}

/**
 * The zIndex keeps the tooltip, which hangs below the bar, above the content that follows.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingEnd: 4, zIndex: 1 },
  title: { flex: 1 },
  generate: { padding: 10 },
});
