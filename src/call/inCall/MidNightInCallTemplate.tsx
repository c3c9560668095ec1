/*
 * Conducts the call on screen: a surface under the other controls takes press and release as start
 * and stop of speaking, while clock, status and subtitle are drawn from the state of the call
 * manager. Once the balance is known it asks for the microphone, enters the call and plays the
 * greeting; if that is refused it leaves. When time is up it opens a sheet, and after a quiet
 * spell it asks the server how things stand.
 */
import { router, useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { useMidnightCallManager } from '@/call/engine/useMidnightCallManager';
import { MidNightCallUtil } from '@/call/MidNightCallUtil';
import { MidnightCallPhase } from '@/call/midnightCallRecords';
import type { Conversation } from '@/chat/conversationRecords';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { markHere } from '@/core/navigation/here';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcPlusOutline24 } from '@/design/icons/plus';
import { IcTimerOutline24 } from '@/design/icons/timer';
import { ModalLayer } from '@/design/modals/ModalLayer';
import { useBottomSheet } from '@/design/sheets/useBottomSheet';
import { Typography } from '@/design/Typography';
import { TypedSpeech } from '@/platform/speechRecognition';

import { CallClock } from './CallClock';
import { CallFace } from './CallFace';
import { CallStatus } from './CallStatus';
import { MidnightExitModal } from './MidnightExitModal';
import { SpeakingAnimation } from './SpeakingAnimation';
import { TimeExtensionModal } from './TimeExtensionModal';

/** The server is asked how the call stands once nothing has happened for so long. */
const QUIET_TIME = 3000;

const { AI_SPEAKING, DISCONNECTED, ERROR, GREETING, USER_SPEAKING, USER_VOICE_SENT } =
  MidnightCallPhase;

/**
 * During the greeting the clock is hidden along with the button; in the other two phases just the
 * button goes.
 */
const WITHOUT_EXTENSION: MidnightCallPhase[] = [GREETING, USER_SPEAKING, USER_VOICE_SENT];

interface MidNightInCallTemplateProps {
  conversation: Conversation;
  sessionId: string;
  greetingUrl?: string;
  greetingMessage?: string;
  isFree: boolean;
  subtitleOnOff: boolean;
  onPressSubtitleTooltip: () => void;
  /** The call is over, or never began. */
  onLeave: () => void;
  /** The user hangs up. */
  onEnd: () => void;
}

/** Hold anywhere and speak; let go, and the character answers. */
export function MidNightInCallTemplate({
  conversation,
  sessionId,
  greetingUrl,
  greetingMessage,
  isFree,
  subtitleOnOff,
  onPressSubtitleTooltip,
  onLeave,
  onEnd,
}: MidNightInCallTemplateProps) {
  const { t } = useTranslation();
  const { id: conversationId, chat } = conversation;
  const { call, state, userPoint, isBalanceKnown, refetchSession } = useMidnightCallManager({
    conversationId,
    sessionId,
    greetingUrl,
    isFree,
  });
  const { phase } = state;
  const isFocused = useIsFocused();
  const timeUp = useBottomSheet({ isHandle: true, isKeyboardAvoidingView: false });

  const begin = useEffectEvent(async () => {
    const here = markHere();
    // The alert is shown just when the permission is not granted, and its answer then counts
    // instead.
    const isAllowed =
      (await MidNightCallUtil.checkAndRequestAudioPermissions()) ||
      (await MidNightCallUtil.showPermissionDeniedAlert());
    here.whenBack(() => {
      // The order matters: the call is entered with the permission in hand, and the greeting plays
      // once entering has succeeded. If either fails, onLeave closes the page.
      if (isAllowed && call.enterMidnightCall()) call.playGreeting();
      else onLeave();
    });
  });
  // Waits for the balance, so that the call is not entered with a figure that is still loading.
  useEffect(() => {
    if (isBalanceKnown) void begin();
  }, [isBalanceKnown]);

  const askForTime = useEffectEvent(timeUp.openSheet);
  // Going through an effect event, the listener stays registered for as long as call is the same
  // object, even if openSheet changes between renders.
  useEffect(() => call.onTimeUp(() => askForTime()), [call]);

  useEffect(() => {
    if (!isFocused) return;
    // A new state clears the timer and starts it over, so an eventful call is not asked about.
    // With changes at 0 and 2000 ms the request goes out at 5000. While another screen is in front
    // no timer runs.
    const timer = setTimeout(() => void refetchSession(), QUIET_TIME);
    return () => clearTimeout(timer);
  }, [isFocused, state, refetchSession]);

  const openShop = () => router.push({ pathname: SCREENS.SHOP, params: { from: 'midnightCall' } });

  function extend() {
    // A call that is not free goes to the shop for more. A free one is extended if the user has
    // points, and with a balance of 0 it is treated as out of time. The tap is logged in all three
    // cases.
    if (!state.isEffectivelyFree) openShop();
    else if (userPoint > 0) call.extendTime();
    else call.triggerTimeUp();
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.TAP_MIDNIGHT_CALL_EXTEND,
      properties: { chat_name: chat.name, chat_id: chat.id },
    });
  }

  const canExtend = !WITHOUT_EXTENSION.includes(phase);
  // A falsy result, as in other phases or with an empty message, shows no subtitle. The text is
  // also the key of the ScrollView, so a new one begins at the top instead of where the last was
  // scrolled to.
  const subtitle =
    (phase === AI_SPEAKING && state.currentAIMessage) || (phase === GREETING && greetingMessage);

  // Later siblings lie on top, so whatever is drawn over the Pressable has to let touches through
  // with pointerEvents, or holding there would not start speaking.
  return (
    <View style={StyleSheet.absoluteFill}>
      <SpeakingAnimation phase={phase} />
      <Pressable
        testID="call-surface"
        role="button"
        aria-label={t('midnightCall.holdToSpeak')}
        onPressIn={() => {
          // Speaking lasts until onPressOut. The wide pressRetentionOffset keeps a finger that
          // drifts from counting as released in the middle of a sentence.
          call.startSpeaking();
          onPressSubtitleTooltip();
        }}
        onPressOut={() => void call.stopSpeaking()}
        pressRetentionOffset={1000}
        style={styles.surface}
      />
      <CallFace chat={chat}>
        <View style={[styles.time, phase === GREETING && styles.hidden]}>
          <View style={styles.untouched}>
            <CallClock {...state} />
          </View>
          <Touchable
            onPress={extend}
            disabled={!canExtend}
            style={[styles.extend, !canExtend && styles.hidden]}
          >
            <IcPlusOutline24 size={14} />
            <IcTimerOutline24 size={16} />
            <Typography variant="button2">{t('midnightCall.extendCall')}</Typography>
          </Touchable>
        </View>
        <View style={styles.texts}>
          <View style={styles.untouched}>
            <CallStatus {...state} />
          </View>
          {subtitleOnOff && subtitle && (
            <ScrollView key={subtitle} style={phase === GREETING && styles.lower}>
              <Typography testID="call-subtitle" variant="body2" align="center">
                {subtitle}
              </Typography>
            </ScrollView>
          )}
        </View>
        <View style={styles.field}>
          <TypedSpeech />
        </View>
      </CallFace>
      {(phase === ERROR || phase === DISCONNECTED) && (
        <ModalLayer onDismiss={() => undefined} style={styles.exit}>
          <MidnightExitModal onConfirm={onLeave} />
        </ModalLayer>
      )}
      {timeUp.renderBottomSheet({
        children: (
          <TimeExtensionModal
            chat={chat}
            onEndCall={() => {
              void timeUp.closeSheet();
              onEnd();
            }}
            onGoToShop={() => {
              // The shop is pushed over this screen and does not replace it, so the call is still
              // here when the user comes back.
              openShop();
              void timeUp.closeSheet();
            }}
          />
        ),
      })}
    </View>
  );
}

/**
 * The hidden style uses opacity and keeps the element in the layout, so the texts below do not
 * jump when the phase changes; it also turns touches off, which lets them reach the surface.
 */
const styles = StyleSheet.create({
  surface: { ...StyleSheet.absoluteFill, userSelect: 'none' },
  untouched: { pointerEvents: 'none' },
  time: { alignItems: 'center', gap: 12, pointerEvents: 'box-none' },
  hidden: { opacity: 0, pointerEvents: 'none' },
  extend: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: colors.white[20],
  },
  texts: {
    flex: 1,
    alignSelf: 'stretch',
    gap: 8,
    paddingHorizontal: 24,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  lower: { marginTop: 24 },
  exit: { justifyContent: 'flex-end', paddingBottom: 96 }, // below the line that says why
  field: {
    alignSelf: 'stretch',
    paddingHorizontal: 16,
    paddingBottom: 16,
    pointerEvents: 'box-none',
  },
});
