/*
 * Asks for confirmation before a new conversation starts, showing the chosen persona and naming
 * the character. Both answers go to the caller as callbacks, and the sheet itself does not change
 * anything.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Typography } from '@/design/Typography';

import { ConversationPersonaCard } from '../ConversationPersonaCard';
import type { Persona } from '../personaRecords';

interface PersonaNewChatBottomSheetProps {
  persona: Persona;
  /**
   * Goes into the title as it is, so the caller must provide a replacement when the name is
   * unknown.
   */
  characterName: string;
  /**
   * Neither button closes the sheet by itself, so both callbacks have to see to it. In
   * `StartWithPersona`, confirming closes it and then starts the chat, while cancelling does no
   * more than close it.
   */
  onConfirm: () => void;
  onCancel: () => void;
}

export function PersonaNewChatBottomSheet({
  persona,
  characterName,
  onConfirm,
  onCancel,
}: PersonaNewChatBottomSheetProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.sheet}>
      <ConversationPersonaCard isHideHeader persona={persona} />
      <Typography variant="heading2" role="heading" style={styles.title}>
        {t('persona.newChat.title', { characterName })}
      </Typography>
      <Radius100Button
        onPress={onConfirm}
        backgroundColor={colors.white[100]}
        textColor={colors.black[100]}
      >
        {t('persona.newChat.createButton')}
      </Radius100Button>
      <Radius100Button
        onPress={onCancel}
        backgroundColor="transparent"
        textColor={colors.white[60]}
      >
        {t('common.cancel')}
      </Radius100Button>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 8, paddingTop: 8, paddingHorizontal: 16 },
  title: { marginVertical: 8 },
});
