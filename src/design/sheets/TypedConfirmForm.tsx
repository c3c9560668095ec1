/*
 * Renders the body of a confirmation sheet whose confirm button is gated by typed text. The text
 * lives in local state; each redraw compares it with the word for the current language, and the
 * result both enables the button and picks its colours. The form does no work of its own: it
 * reports through `onConfirm` and `onClose`, and stays on screen with its text until the parent
 * removes it.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { KepTextInput } from '@/design/controls/KepTextInput';
import { Touchable } from '@/design/controls/Touchable';
import { Typography } from '@/design/Typography';
import { font } from '@/design/typographyStyles';

/** The keyboard comes once the sheet has begun to move. */
const FOCUS_DELAY = 50;

export interface TypedConfirmFormProps {
  picture?: ReactNode;
  title: string;
  description: string;
  buttonTitle: string;
  /**
   * Has to be true for as long as the work lasts: while it is false, the typed word still matches
   * and another press calls `onConfirm` again.
   */
  isRunning: boolean;
  onConfirm: () => void;
  onClose: () => void;
}

/** For what can't be undone: the button works once the word for it has been typed. */
export function TypedConfirmForm({
  picture,
  title,
  description,
  buttonTitle,
  isRunning,
  onConfirm,
  onClose,
}: TypedConfirmFormProps) {
  const { t, isJapanese } = useTranslation();
  const [typed, setTyped] = useState('');
  const field = useRef<TextInput>(null);
  // Serves as the placeholder too, so the hint and the expected word can't drift apart.
  const word = isJapanese ? '削除' : 'delete';
  // The match is exact: "Delete", or "delete" with a space after it, leaves the button off. That
  // is why the field's switched-off capitalising and correction matter.
  const isReady = typed === word && !isRunning;

  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY);
    // A form that goes away within the delay must not leave its timer behind.
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.form}>
      {picture}
      <Typography variant="heading2" role="heading" color="white" style={styles.title}>
        {title}
      </Typography>
      <Typography variant="caption" color={colors.white[40]}>
        {description}
      </Typography>
      <KepTextInput
        ref={field}
        value={typed}
        onChangeText={setTyped}
        placeholder={word}
        placeholderTextColor={colors.white[20]}
        aria-label={t('account.enterDeleteToConfirm')}
        autoCapitalize="none"
        autoCorrect={false}
        style={styles.field}
      />
      <Touchable
        disabled={!isReady}
        style={[styles.confirm, isReady && styles.ready]}
        onPress={onConfirm}
      >
        <Typography variant="button1" color={isReady ? colors.white[100] : colors.black[100]}>
          {buttonTitle}
        </Typography>
      </Touchable>
      <Touchable style={styles.back} onPress={onClose}>
        <Typography variant="button1" color={colors.white[60]}>
          {t('account.goBack')}
        </Typography>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { padding: 16 },
  title: { marginBottom: 8, fontWeight: '700' },
  field: {
    marginVertical: 24,
    padding: 0,
    color: colors.white[100],
    ...font('PlusJakartaSans-Bold'),
    fontSize: 32,
    lineHeight: 40,
  },
  confirm: {
    alignItems: 'center',
    paddingVertical: 14,
    borderRadius: 20,
    backgroundColor: colors.white[20],
  },
  ready: { backgroundColor: colors.primary.pink },
  back: { alignItems: 'center', marginTop: 4, padding: 12 },
});
