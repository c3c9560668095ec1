/*
 * Lets a text field grow without measuring in code. An invisible copy of the text gives the box
 * its height, and the real input is stretched over it.
 */
import type { Ref } from 'react';
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';

import { colors } from '@/design/colors';
import { KepTextInput } from '@/design/controls/KepTextInput';
import { Typography } from '@/design/Typography';
import { AiChatTypographyStyle } from '@/design/typographyStyles';

interface GrowingInputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  /**
   * Required here, unlike in TextInputProps, because the hidden copy must hold the same text as
   * the input.
   */
  value: string;
}

/** A text field as high as its text, up to four lines; then it scrolls. */
export function GrowingInput({ value, ...rest }: GrowingInputProps) {
  // The zero-width space gives the copy a last line to measure when the text is empty or ends in a
  // line break.
  return (
    <View style={styles.field}>
      <Typography aria-hidden variant="chat" style={[styles.text, styles.measure]}>
        {`${value || (rest.placeholder ?? '')}\u200b`}
      </Typography>
      <KepTextInput
        {...rest}
        value={value}
        multiline
        placeholderTextColor={colors.white[40]}
        selectionColor={colors.primary.pink}
        style={[AiChatTypographyStyle.chat, styles.text, styles.input]}
      />
    </View>
  );
}

const PADDING = 10;

/**
 * The copy and the input share `text`, so they wrap at the same width; padding given to only one
 * would make the height wrong.
 */
const styles = StyleSheet.create({
  field: {
    flex: 1,
    maxHeight: 90,
    borderRadius: 20,
    backgroundColor: colors.gray[8],
    overflow: 'hidden',
  },
  text: { paddingHorizontal: 16, paddingVertical: PADDING },
  measure: { opacity: 0 },
  input: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    color: colors.white[100],
    textAlignVertical: 'top',
  },
});
