/*
 * Edits a single text of the world in a local copy, so that closing the sheet without the button
 * leaves the form as it was. The chosen field decides title, description, limit and number of
 * lines through WORLD_FORM_LABELS. For the first chat message a further button toggles action
 * markers around the text and then places the cursor.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';

import { CreateCharacterTextField } from '@/characters/form/CreateCharacterTextField';
import { toggleActionMarkers } from '@/chat/composer/actionMarkers';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Touchable } from '@/design/controls/Touchable';
import { IcActionOutline24 } from '@/design/icons/action';
import { keyboard } from '@/platform/keyboard';

import { type SheetField, WORLD_FORM_LABELS } from '../worldForm';

interface WorldFormBottomSheetProps {
  field: SheetField;
  /**
   * Read only when the component mounts; a later change does not reach the text being edited.
   */
  initialValue: string;
  placeholder: string;
  maxLength: number;
  onSave: (text: string) => void;
}

/** Edits one text of a world; only "Done" takes it over. */
export function WorldFormBottomSheet({
  field,
  initialValue,
  placeholder,
  maxLength,
  onSave,
}: WorldFormBottomSheetProps) {
  const { t } = useTranslation();
  // Not all entries have a height, hence the "in" check, which also narrows the type. A field
  // without one becomes a single line of natural height, a field with one becomes multiline.
  const { title, description, required, ...rule } = WORLD_FORM_LABELS[field];
  const height = 'height' in rule ? rule.height : undefined;
  const input = useRef<TextInput>(null);
  const [text, setText] = useState(initialValue);
  // Steers the cursor once; then it is the author's.
  const [selection, setSelection] = useState<TextInputProps['selection']>({
    start: text.length,
    end: text.length,
  });

  // The new text must be in the input before the cursor moves: position 12 would lie past the end
  // of a text that is still 10 characters long. So the text is set at once, and focus and cursor
  // wait for the next frame.
  function narrate() {
    const marked = toggleActionMarkers(text);
    setText(marked.text);
    // By then the field holds the new text.
    requestAnimationFrame(() => {
      input.current?.focus();
      // Takes control of the cursor again for one move; the input's onSelectionChange then clears
      // it, and the author can move freely.
      setSelection({ start: marked.cursor, end: marked.cursor });
    });
  }

  return (
    <View style={styles.sheet}>
      <CreateCharacterTextField
        ref={input}
        valueKey="text"
        value={{ text }}
        onChangeText={(change) => setText(change.text ?? '')}
        title={t(title)}
        description={t(description)}
        required={required}
        placeholder={placeholder}
        maxLength={maxLength}
        multiline={height !== undefined}
        autoFocus
        selection={selection}
        onSelectionChange={() => setSelection(undefined)}
        inputStyle={[styles.input, { height }]}
      />
      <View style={styles.actions}>
        <Radius100Button
          style={styles.done}
          onPress={() => {
            // The keyboard goes first, since onSave makes the caller close this sheet.
            keyboard.dismiss();
            onSave(text);
          }}
        >
          {t('common.done')}
        </Radius100Button>
        {field === 'firstChat' && (
          <Touchable
            aria-label={t('chat.actionOrDescription')}
            onPress={narrate}
            style={styles.narration}
          >
            <IcActionOutline24 />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * The side of the round button; half of it, 21, is the corner radius that makes the square a
 * circle.
 */
const NARRATION = 42;

const styles = StyleSheet.create({
  sheet: { gap: 16, paddingTop: 8, paddingHorizontal: 16 },
  input: { backgroundColor: colors.white[10] },
  actions: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  done: { flex: 1 },
  narration: {
    width: NARRATION,
    height: NARRATION,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: NARRATION / 2,
    backgroundColor: colors.white[10],
  },
});
