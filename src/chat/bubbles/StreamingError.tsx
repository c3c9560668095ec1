/*
 * Shows what went wrong with a reply and a button whose effect depends on `type`. A retry counts
 * the press, starts a countdown that locks the button, and calls `onPress`; after three retries
 * the next press opens the help chat instead. Count and countdown live in this component, so both
 * start over when it is mounted anew.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TranslationKey } from '@/core/i18n/catalogues';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Touchable } from '@/design/controls/Touchable';
import { IcCloseOutline24 } from '@/design/icons/close';
import { Typography } from '@/design/Typography';
import { openChannelTalk } from '@/engagement/customerChat/channelTalk';

/** What went wrong: the reply failed on the server, or reading it did. */
type StreamingErrorType = 'retry' | 'network-lost' | 'help-center';

/**
 * A `Record` over the type, so a new kind of trouble does not compile until it has its texts.
 */
const texts: Record<
  StreamingErrorType,
  { title: TranslationKey; text?: TranslationKey; button: TranslationKey }
> = {
  retry: {
    title: 'chat.errors.streamingError',
    text: 'chat.errors.noPointsUsed',
    button: 'chat.errors.tryAgain',
  },
  'network-lost': {
    title: 'chat.errors.networkLost',
    text: 'chat.errors.connectionLost',
    button: 'chat.errors.reconnect',
  },
  'help-center': {
    title: 'chat.errors.stillHavingTrouble',
    text: 'chat.errors.lookingIntoIssue',
    button: 'chat.errors.goToHelpCenter',
  },
};

/** Each new version of a failed reply costs the server, so the next one has to wait. */
const LOCK_SECONDS = 10;
/** Whoever has tried that often is offered help, once. */
const TRIES = 3;

interface StreamingErrorProps {
  type: StreamingErrorType;
  onPress: () => void;
  onClose: () => void;
}

export function StreamingError({ type, onPress, onClose }: StreamingErrorProps) {
  const { t } = useTranslation();
  const [secondsLeft, setSecondsLeft] = useState(0);
  const [presses, setPresses] = useState(0);
  const { title, text, button } = texts[type];
  // Equality, not `>=`, makes the offer come once: with `presses` at 3 the button leads to help,
  // that press makes it 4, and the button is back to trying again.
  const isHelpOffered = type === 'retry' && presses === TRIES;
  const isLocked = secondsLeft > 0;

  // Depends on `isLocked` and not on `secondsLeft`, so one interval runs through the whole
  // countdown. At 0 the flag flips and the cleanup stops it; unmounting does the same.
  useEffect(() => {
    if (!isLocked) return;
    // The updater form is needed because the callback outlives the render that made it and would
    // otherwise keep subtracting from the same number.
    const timer = setInterval(() => setSecondsLeft((seconds) => seconds - 1), 1000);
    return () => clearInterval(timer);
  }, [isLocked]);

  // `isHelpOffered` belongs to the current render, so raising `presses` first does not change it
  // within this call. The press on the help offer has to be counted, or the offer would never go
  // away.
  function press() {
    if (type === 'retry') setPresses(presses + 1);
    if (type === 'help-center' || isHelpOffered) void openChannelTalk();
    // Leaves before the lock and `onPress`: asking for help starts no new version, so there is
    // nothing to wait for.
    if (isHelpOffered) return;
    // Reconnecting is not locked, since it is no retry; it can be pressed again at once.
    if (type === 'retry') setSecondsLeft(LOCK_SECONDS);
    onPress();
  }

  return (
    <View style={styles.banner} role="alert">
      <Typography variant="caption" align="center">
        {t(title)}
      </Typography>
      {text && (
        <Typography variant="smallCaption" color={colors.white[60]} align="center" lineHeight={16}>
          {t(text)}
        </Typography>
      )}
      <Radius100Button
        disabled={isLocked}
        backgroundColor={isLocked ? colors.white[20] : undefined}
        textColor={isLocked ? colors.white[40] : undefined}
        style={styles.button}
        onPress={press}
      >
        {t(isHelpOffered ? 'chat.errors.goToHelpCenter' : button)}
      </Radius100Button>
      {isLocked && (
        <Typography variant="smallCaption" color={colors.white[60]}>
          {t('chat.errors.availableIn')}{' '}
          <Typography variant="smallCaption">{secondsLeft}s</Typography>
        </Typography>
      )}
      <Touchable accessibilityLabel={t('common.close')} style={styles.close} onPress={onClose}>
        <IcCloseOutline24 size={16} color={colors.white[40]} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    marginBottom: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.white[10],
  },
  button: { marginTop: 8, paddingHorizontal: 24 },
  close: { position: 'absolute', top: 8, end: 8 },
});
