/*
 * Draws the Google sign-in button, a white pill with a spinner in place of the icon while the
 * caller says it is busy. It keeps no state of its own and goes on passing presses along when
 * busy, so it is the caller who has to ignore repeated ones.
 */
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';

import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { IcGoogle24 } from '@/design/icons/google';
import { Typography } from '@/design/Typography';

interface Props {
  isBusy: boolean;
  onPress: () => void;
}

export function GoogleButton({ isBusy, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <Pressable
      testID="auth-login-google-button"
      role="button"
      aria-busy={isBusy}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      onPress={onPress}
    >
      {isBusy ? (
        <ActivityIndicator size={20} color={colors.black[100]} />
      ) : (
        <IcGoogle24 size={20} />
      )}
      <Typography variant="button1" color={colors.black[100]}>
        {t('auth.continueWithGoogle')}
      </Typography>
    </Pressable>
  );
}

/**
 * The radius is half the height, 54 / 2 = 27, which makes both ends full half circles; change the
 * two together.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    height: 54,
    borderRadius: 27,
    backgroundColor: colors.white[100],
  },
  pressed: { opacity: 0.85 },
});
