/*
 * Turns KepTextInput into a filled box of fixed height for longer text.
 */
import { StyleSheet } from 'react-native';

import { colors } from '../colors';
import { AiChatTypographyStyle } from '../typographyStyles';
import { KepTextInput, type KepTextInputProps } from './KepTextInput';

/** Room for several lines. */
export function TextBox({ style, ...rest }: KepTextInputProps) {
  // Order matters around the spread: a caller can replace the placeholder colour, but can't turn
  // `multiline` off.
  return (
    <KepTextInput
      placeholderTextColor={colors.white[40]}
      {...rest}
      multiline
      style={[styles.box, style]}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    ...AiChatTypographyStyle.body2,
    height: 128,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.white[10],
    color: colors.white[100],
    textAlignVertical: 'top',
  },
});
