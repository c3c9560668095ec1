/*
 * Provides a sheet for correcting the text of a message, and the function that opens it. The draft
 * lives in the hook rather than in the field, so closing the sheet does not lose it. `finish`
 * starts the save, which closes the sheet on success and leaves it open on failure.
 */
import { useState } from 'react';
import { StyleSheet, type TextInputProps, View } from 'react-native';

import { MAX_LENGTH } from '@/chat/composer/ComposerFooter';
import type { ConversationMessage } from '@/chat/conversationRecords';
import { LONG_MESSAGE } from '@/chat/sending/sendMessage';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { Radius20Button } from '@/design/controls/Radius20Button';
import { TextBox } from '@/design/controls/TextBox';
import { useBottomSheetV2 } from '@/design/sheets/useBottomSheetV2';
import { AiChatTypographyStyle } from '@/design/typographyStyles';
import { Typography } from '@/design/Typography';

import { correctMessage } from './changeMessages';
import { convertAssistantToCharacter } from './senderOf';

/** Corrects the words of a message. What was typed stays until it is saved. */
export function useEditSheet(message: ConversationMessage) {
  const { t } = useTranslation();
  const { id, content } = message;
  const [draft, setDraft] = useState<{ of: ConversationMessage; text: string }>();
  // A draft counts only for the id and content it was started from. Once another message is held,
  // or the correction has been saved under its new id, the field starts from the message again.
  const isDrafted = draft?.of.id === id && draft.of.content === content;
  // Text beyond the limit is cut before it is shown, so saving an overlong message without typing
  // shortens it; the sheet shows a note in that case.
  const text = isDrafted ? draft.text : content.slice(0, MAX_LENGTH);
  // A message of up to `LONG_MESSAGE` characters cannot grow past that; only one that is already
  // longer gets the higher limit.
  const maxLength = content.length > LONG_MESSAGE ? MAX_LENGTH : LONG_MESSAGE;

  function log(action: 'done' | 'back') {
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_CHAT_EDIT_MODAL,
      properties: { action, sender_type: convertAssistantToCharacter(message) },
    });
  }

  const sheet = useBottomSheetV2({ isHandle: true, onPressBackground: () => log('back') });

  const saving = useOneAtATime(async () => {
    try {
      // Sends the text as it was when the save started.
      await correctMessage(message, text);
    } catch {
      return; // the sheet stays open for another try
    }
    // Not awaited, so the save does not wait for the sheet to finish closing.
    void sheet.closeSheet();
  });

  function finish() {
    log('done');
    // An empty text is logged as done but not sent, and the sheet stays open. Spaces count as
    // text.
    if (text !== '') saving.run();
  }

  // Leaves the draft alone, so opening the sheet again for the same message shows what was typed.
  function goBack() {
    log('back');
    void sheet.closeSheet();
  }

  return {
    openSheet: sheet.openSheet,
    sheet: sheet.renderBottomSheet({
      children: (
        <View style={styles.sheet}>
          <Typography variant="heading2" role="heading">
            {t('chatRoom.correctMessage')}
          </Typography>
          <EditField
            value={text}
            maxLength={maxLength}
            aria-label={t('chatRoom.correctMessage')}
            onChangeText={(next) => setDraft({ of: message, text: next })}
          />
          <View style={styles.line}>
            {content.length > MAX_LENGTH && (
              <Typography variant="smallCaption" color={colors.primary.pink} style={styles.note}>
                {t('chatRoom.trimmedIfOver3000')}
              </Typography>
            )}
            <Typography variant="smallCaption" color={colors.white[40]} style={styles.length}>
              {`${text.length}/${maxLength}`}
            </Typography>
          </View>
          <Radius20Button onPress={finish} disabled={saving.isRunning}>
            {t('common.done')}
          </Radius20Button>
          <Radius20Button
            onPress={goBack}
            backgroundColor="transparent"
            textColor={colors.white[60]}
            textVariant="button2"
          >
            {t('chatRoom.goBack')}
          </Radius20Button>
        </View>
      ),
    }),
  };
}

/** Takes the focus when it comes, with the cursor behind the last word. */
function EditField(props: TextInputProps & { value: string }) {
  const end = props.value.length;
  // Used for the first placement only. The first selection change drops it, because a fixed
  // selection would keep pulling the cursor back to the end while the user moves it.
  const [selection, setSelection] = useState<TextInputProps['selection']>({ start: end, end });
  return (
    <TextBox
      {...props}
      autoFocus
      selection={selection}
      onSelectionChange={() => setSelection(undefined)}
      style={styles.field}
    />
  );
}

/**
 * The automatic start margin keeps the counter at the end of its line even when the note is
 * absent.
 */
const styles = StyleSheet.create({
  sheet: { gap: 8, paddingTop: 8, paddingHorizontal: 16 },
  field: { ...AiChatTypographyStyle.chat, height: 180, marginTop: 8 },
  line: { flexDirection: 'row', gap: 8, marginBottom: 8 },
  note: { flexShrink: 1 },
  length: { marginStart: 'auto' },
});
