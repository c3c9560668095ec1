/*
 * Turns the phase of a call into one line of status text, and during processing shows changing,
 * animated text in its place. The animated text comes from a hook that is told when processing is
 * on. It is positioned over the status line, so the two share one spot.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import type { CallState } from '@/call/engine/midnightCall';
import { MidnightCallPhase } from '@/call/midnightCallRecords';
import type { TranslationKey } from '@/core/i18n/catalogues';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { IcCheckedFill24 } from '@/design/icons/check';
import { Typography } from '@/design/Typography';

import { useMidnightCallProcessAnimation } from './useMidnightCallProcessAnimation';

/**
 * The record is partial: a phase without a key compiles and simply has no line, so text for a new
 * phase has to be added here by hand.
 */
const lines: Partial<Record<MidnightCallPhase, TranslationKey>> = {
  entry: 'midnightCall.preparingCall',
  ready: 'midnightCall.holdToSpeak',
  user_speaking: 'midnightCall.releaseToSend',
  user_voice_sent: 'midnightCall.yourVoiceSent',
  insufficient_keps: 'midnightCall.insufficientKepsPurchase',
  disconnected: 'midnightCall.sessionDisconnected',
  error: 'midnightCall.errorOccurred',
};

/** What one can do now, or what one waits for. */
export function CallStatus({ phase, error }: CallState) {
  const { t } = useTranslation();
  const isActive = phase === MidnightCallPhase.PROCESSING;
  const { currentText, fadeAnim } = useMidnightCallProcessAnimation({ isActive });
  // This is the fallback in the error phase: the call's own message comes first, and the general
  // line is translated if that is empty or missing. During processing a single space takes its
  // place and holds the line's height.
  const line = lines[phase];

  return (
    <View style={styles.lines}>
      {phase === MidnightCallPhase.USER_VOICE_SENT && <IcCheckedFill24 />}
      <Typography variant="body1" align="center" role="status">
        {isActive ? ' ' : (phase === MidnightCallPhase.ERROR && error) || (line && t(line))}
      </Typography>
      <Animated.View aria-hidden={!isActive} style={[styles.flavour, fadeAnim]}>
        <Typography variant="bio" fontSize={16} align="center" color={colors.white[80]}>
          {currentText}
        </Typography>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { alignItems: 'center', gap: 8, minHeight: 24 },
  flavour: { position: 'absolute', top: 0, start: 0, end: 0 },
});
