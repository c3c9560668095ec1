/*
 * A framed text field with an optional character counter and clear button. The text belongs to the
 * caller: typing and clearing both go out through `onChangeText` and come back as `value`, from
 * which the counter and the button are worked out on each render. The one state kept here is the
 * focus, which colours the frame. A field of one line puts the extras beside the text, one of
 * several lines puts the counter below.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useRtl } from '@/core/i18n/direction';
import { useTranslation } from '@/core/i18n/useTranslation';
import { font } from '@/design/typographyStyles';

import { colors } from '../colors';
import { IcResetFill16 } from '../icons/reset';
import { Typography } from '../Typography';
import { KepTextInput, type KepTextInputProps } from './KepTextInput';
import { Touchable } from './Touchable';

interface TextFieldProps extends KepTextInputProps {
  /** Shows a clear button in a field of one line while it holds text. */
  isReset?: boolean;
  /** Shows how many characters of `maxLength` are used. */
  isMaxLength?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export function TextField({
  isReset = false,
  isMaxLength = false,
  containerStyle,
  style,
  onFocus,
  onBlur,
  ...input
}: TextFieldProps) {
  // The alignment is set again after the caller's `style`, so a `textAlign` passed in there has no
  // effect.
  const { isRtl } = useRtl();
  const { t } = useTranslation();
  const [isFocused, setFocused] = useState(false);
  // These are read but stay in `input`, so they still reach the text field through the spread. The
  // counter needs a controlled field: without `value` it stays at 0 whatever is typed.
  const { value = '', maxLength = '', multiline, onChangeText } = input;

  // With the value "Mia" and a `maxLength` of 20 this reads 3/20. Length is counted in UTF-16
  // units, so many an emoji counts as two.
  const counter = isMaxLength && (
    <Typography variant="smallCaption" color={colors.white[40]}>
      {`${value.length}/${maxLength}`}
    </Typography>
  );
  // Clearing sends an empty string the same way typing does, and the button goes away once the
  // caller has stored it.
  const clearButton = isReset && value !== '' && (
    <Touchable
      accessibilityLabel={t('common.delete')}
      style={styles.clearButton}
      onPress={() => onChangeText?.('')}
    >
      <IcResetFill16 color={colors.white[40]} />
    </Touchable>
  );

  return (
    <View
      style={[
        styles.container,
        multiline ? styles.column : styles.row,
        isFocused && styles.focused,
        containerStyle,
      ]}
    >
      <KepTextInput
        placeholderTextColor={colors.white[40]}
        {...input}
        onFocus={(event) => {
          // The focus handlers were taken out of `input`, so the frame is updated here and the
          // caller's own handler is then passed the same event.
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[
          styles.input,
          style,
          { textAlign: isRtl ? 'right' : 'left' },
          multiline && styles.multiline,
        ]}
      />
      {multiline
        ? counter && <View style={styles.bottomCounter}>{counter}</View>
        : (counter || clearButton) && (
            <View style={styles.rightActions}>
              {counter}
              {clearButton}
            </View>
          )}
    </View>
  );
}

/**
 * The border is present at rest in the colour of the background, so focus only recolours it and
 * the text doesn't shift.
 */
const styles = StyleSheet.create({
  container: {
    width: '100%',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.gray[6],
    backgroundColor: colors.gray[6],
  },
  column: { flexDirection: 'column', alignItems: 'stretch' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
  focused: { borderColor: colors.white[60] },
  input: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 0,
    padding: 0,
    color: colors.white[100],
    ...font('PlusJakartaSans-Medium'),
    fontSize: 16,
  },
  multiline: { textAlignVertical: 'top' },
  bottomCounter: { flexDirection: 'row', justifyContent: 'flex-end' },
  rightActions: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  clearButton: { width: 16, height: 16, alignItems: 'center', justifyContent: 'center' },
});
