/*
 * Runs a call from the route's conversation to hanging up: it refreshes the record, shows the
 * guide for a free call or starts a paid one at once, creates the server session and hands it to
 * the in-call template. Leaving by a button, the back key or unmounting leads to finish, which
 * acts once, guarded by isOver. The same flag shows that a session has arrived after the user
 * left, and such a session is ended at once.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { CallHeader } from '@/call/CallHeader';
import { type MidnightCallSession, MidnightCallSessionStatus } from '@/call/midnightCallRecords';
import { useCallViewLog } from '@/call/useCallViewLog';
import { useMidnightCallSession } from '@/call/useMidnightCallSession';
import { conversationKeys, useGetConversation } from '@/chat/conversationQueries';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { useTranslation } from '@/core/i18n/useTranslation';
import { markHere } from '@/core/navigation/here';
import { mediaUrl } from '@/core/network/mediaUrl';
import { queryClient } from '@/core/network/queryClient';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colors } from '@/design/colors';
import { Toggle } from '@/design/controls/Toggle';
import { DefaultTemplate } from '@/design/frames/DefaultTemplate';
import { Tooltip } from '@/design/modals/Tooltip';
import { useModal } from '@/design/modals/useModal';
import { Typography } from '@/design/Typography';
import { backButton } from '@/platform/backButton';
import { deviceFacts } from '@/platform/deviceFacts';
import { refreshBalances } from '@/wallet/pointQueries';

import { CallFace } from './CallFace';
import { MidnightCallEndModal } from './MidnightCallEndModal';
import { MidnightCallGuideModal } from './MidnightCallGuideModal';
import { MidNightInCallTemplate } from './MidNightInCallTemplate';
import { useSubtitles } from './useSubtitles';

/** Whoever wants to leave waits no longer for the server. */
const BACK_LIMIT = 1500;

/** The free call may be used up, and keps were spent. */
function refreshAfterCall(): void {
  refreshBalances();
  void queryClient.invalidateQueries({ queryKey: conversationKeys.details });
  void queryClient.invalidateQueries({ queryKey: conversationKeys.lists });
}

export function MidNightCallPage() {
  const { conversationId = '' } = useLocalSearchParams<{ conversationId?: string }>();
  // The key remounts Call when the route's conversation changes, so no session, flag or modal
  // carries over, and the unmount effect ends the old session.
  return <Call key={conversationId} conversationId={conversationId} />;
}

function Call({ conversationId }: { conversationId: string }) {
  const { t } = useTranslation();
  const { data: conversation, refetch } = useGetConversation(conversationId);
  const [isCurrent, setCurrent] = useState(false);
  const [call, setCall] = useState<MidnightCallSession & { isFree: boolean }>();
  const { session, refetchSession, createSession, endSession } = useMidnightCallSession({
    conversationId,
    sessionId: call?.id,
  });
  const subtitles = useSubtitles();
  const guide = useModal({ onClose: () => router.back() });
  const confirmation = useModal();
  useCallViewLog(STATISTICS_EVENTS.VIEW_MIDNIGHT_CALL_INCALL, conversation?.chat);
  // A ref, because a start still awaiting its answer must see the change at once, without a new
  // render.
  const isOver = useRef(false);

  async function finish(endedId?: string) {
    if (isOver.current) return;
    // Set before the await, so that the unmount following router.back finds it and does not end
    // the session a second time.
    isOver.current = true;
    // The end is awaited before the refresh, so that the refetched balances can take it into
    // account. A failed end is swallowed and the refresh still runs.
    if (endedId !== undefined) await endSession(endedId).catch(() => undefined);
    if (call) refreshAfterCall();
  }

  const { run: start, isRunning: isStarting } = useOneAtATime(async () => {
    // Read before the session is made and kept with it: a later refetch may turn is_free to false
    // while this is still the free call.
    const isFree = conversation?.midnight_call?.is_free === true;
    const made = await createSession({ time_zone: deviceFacts.timeZone() }).catch(() => undefined);
    // The user left while the session was being made. At that time finish had no id to end, so it
    // is done here.
    if (made && isOver.current) void endSession(made.id).catch(() => undefined);
    else if (made) setCall({ ...made, isFree });
    guide.setIsModal(false);
  });

  // The record may be minutes old, and whether the call is free hangs on it.
  useEffect(() => void refetch().finally(() => setCurrent(true)), [refetch]);
  // As an effect event it reads the latest conversation and start, while the effect below depends
  // on isKnown alone and does not choose again when the record changes.
  const choose = useEffectEvent(() => {
    if (conversation?.midnight_call?.is_free) guide.setIsModal(true);
    else start();
  });
  // Both parts are needed: the flag is also set when the refetch fails, and then a cached record
  // still serves, while without a record the page waits.
  const isKnown = isCurrent && conversation !== undefined;
  useEffect(() => {
    if (isKnown) choose();
  }, [isKnown]);

  function leave() {
    // Without an id no request to end the session is sent; balances are still refreshed if there
    // was a call.
    void finish();
    router.back();
  }
  function hangUp() {
    void finish(call?.id);
    router.back();
  }
  // A browser's own back button asks nobody.
  const hangUpUnseen = useEffectEvent(() => void finish(call?.id));
  // After leave or hangUp this returns at once, as isOver is already set.
  useEffect(() => () => hangUpUnseen(), []);

  const { run: handleBack } = useOneAtATime(async () => {
    const here = markHere();
    const late = new Promise<undefined>((resolve) => setTimeout(resolve, BACK_LIMIT));
    // Gives undefined before there is a call or when the server is slow: an answer after 2000 ms
    // loses to the 1500 of BACK_LIMIT, and the status last known decides.
    const answer = call && (await Promise.race([refetchSession(), late]));
    const { status } = answer?.data ?? session ?? {};
    here.ifStill(() => {
      // Only READY leaves unasked; another status, or none at all, brings up the confirmation.
      if (status === MidnightCallSessionStatus.READY) hangUp();
      else confirmation.setIsModal(true);
    });
  });
  const onBack = useEffectEvent(handleBack);
  // The handler is registered once and reaches the newest handleBack through onBack. What onPress
  // returns serves as the cleanup.
  useEffect(() => backButton.onPress(() => onBack()), []);

  const picture = conversation?.chat.media.profiles[0]?.url;

  return (
    <DefaultTemplate
      topEdgeColor={colors.gray[8]}
      bottomEdgeColor={colors.gray[8]}
      style={styles.page}
    >
      {picture !== undefined && (
        <Image
          source={mediaUrl(picture, { width: 128, height: 128 })}
          alt=""
          contentFit="cover"
          blurRadius={60}
          style={StyleSheet.absoluteFill}
        />
      )}
      <LinearGradient
        colors={[colors.black[20], colors.black[60]]}
        style={StyleSheet.absoluteFill}
      />
      {isStarting && !call && conversation && (
        <CallFace chat={conversation.chat}>
          <Typography variant="body1" align="center" role="status">
            {t('midnightCall.preparingCall')}
          </Typography>
        </CallFace>
      )}
      {call && conversation && (
        <MidNightInCallTemplate
          conversation={conversation}
          sessionId={call.id}
          greetingUrl={call.first_message?.url}
          greetingMessage={call.first_message?.content}
          isFree={call.isFree}
          subtitleOnOff={subtitles.isOn}
          onPressSubtitleTooltip={subtitles.dismissHint}
          onLeave={leave}
          onEnd={hangUp}
        />
      )}
      <CallHeader isClose hasBetaTag title={t('midnightCall.inCall')} onPressBack={handleBack}>
        <Typography variant="caption">{t('midnightCall.sub')}</Typography>
        <Tooltip
          type="right"
          arrowPosition="up"
          modalEnabled={false}
          content={t('midnightCall.seeSubtitlesWhileOnCall')}
          isVisible={subtitles.isHintVisible}
          onPress={subtitles.dismissHint}
        >
          <Toggle
            isOn={subtitles.isOn}
            onToggle={subtitles.toggle}
            fillColor={colors.primary.pink}
            accessibilityLabel={t('midnightCall.seeSubtitlesWhileOnCall')}
          />
        </Tooltip>
      </CallHeader>
      {guide.renderModal({
        children: (
          <MidnightCallGuideModal
            userName={conversation?.persona?.name ?? ''}
            isStarting={isStarting}
            onGotIt={start}
            onClose={() => {
              guide.setIsModal(false);
              router.back();
            }}
          />
        ),
      })}
      {confirmation.renderModal({
        children: (
          <MidnightCallEndModal onEnd={hangUp} onContinue={() => confirmation.setIsModal(false)} />
        ),
      })}
    </DefaultTemplate>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: colors.gray[8] } });
