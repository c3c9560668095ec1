/*
 * Plays a chat's short video and keeps the state that its overlays share: time, duration, sound
 * and subtitles. The player reports times, which pick the subtitle cue and are handed to the
 * footer; a tap on the card flips the sound and flashes its icon. The screen around it decides
 * when to play, what the footer holds and what the card actions do, so the explore card and the
 * full-screen viewer can both use it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { router } from 'expo-router';
import { type ReactNode, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';

import type { Chat } from '@/chat/chatRecords';
import { mediaUrl } from '@/core/network/mediaUrl';
import { useTranslation } from '@/core/i18n/useTranslation';
import { type Screen, SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import type { CardActionsProps } from '@/discovery/explore/CardActions';
import { getShortformVideo, MediaType } from '@/discovery/media/chatMedia';
import type { FaceFocus } from '@/discovery/media/faceFocus';
import { VideoPlayer } from '@/discovery/media/VideoPlayer';
import { useSubtitle } from '@/discovery/subtitles/useSubtitle';

import { ChatInfoOverlay } from './ChatInfoOverlay';
import { MuteToggleOverlay } from './MuteToggleOverlay';
import { ShortFormActionStack } from './ShortFormActionStack';
import { SubtitleOverlay } from './SubtitleOverlay';
import { subtitleUrl } from './subtitleUrl';

/**
 * Runs from clear to 60% black, so the texts at the foot stay legible on a bright film.
 */
const scrim = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)'] as const;

export interface PlayTimes {
  currentTimeMs: number;
  /** 0 until the video is ready. */
  durationMs: number;
}

interface ShortformStageProps extends CardActionsProps {
  chat: Chat;
  /** Where the video plays; the chat's name leads from there to its page. */
  screen: Screen;
  /**
   * Also decides whether the spinner may show: a card that is not playing never has one.
   */
  isPlaying: boolean;
  /** Begins without sound, as long as nobody has chosen. */
  isMutedFirst: boolean;
  /** Shown until the video is there. */
  posterUrl?: string;
  focus?: FaceFocus;
  /** What stands below the texts. */
  footer: (times: PlayTimes) => ReactNode;
  /**
   * Raises only the action stack; a footer has to keep clear of the system's bar by itself.
   */
  bottomOffset?: number;
}

/** A chat's short video with all that lies over it. A tap turns the sound on or off. */
export function ShortformStage({
  chat,
  screen,
  isPlaying,
  isMutedFirst,
  posterUrl,
  focus,
  footer,
  bottomOffset,
  ...actions
}: ShortformStageProps) {
  const { currentLanguage } = useTranslation();
  // Undefined until the first tap, which is how "nobody has chosen" is told apart from a choice of
  // sound on.
  const [chosenMuted, setChosenMuted] = useState<boolean>();
  const [trigger, setTrigger] = useState(0);
  const [subtitleOn, setSubtitleOn] = useState(true);
  const [currentTimeMs, setCurrentTimeMs] = useState(0);
  // The duration is stored with the url it was reported for, so that it cannot be taken for
  // another video's.
  const [ready, setReady] = useState({ url: '', durationMs: 0 });

  const media = chat.chat_media;
  const promo = getShortformVideo(media);
  const videoUrl = promo ? mediaUrl(promo.url) : '';
  // When the chat changes, the stored url no longer matches and the duration falls back to 0. The
  // spinner then returns and the progress bar empties until the new video reports its length.
  const durationMs = ready.url === videoUrl ? ready.durationMs : 0;
  const track = subtitleUrl(promo, currentLanguage);
  // Before a tap this follows isMutedFirst, even if that changes later; afterwards the choice
  // wins.
  const muted = chosenMuted ?? isMutedFirst;
  // Switching subtitles off withholds the url but leaves `track` alone. The CC button depends on
  // `track`, so it stays there to switch them on again.
  const { activeCue } = useSubtitle({ url: subtitleOn ? track : undefined, currentTimeMs });

  // Flips the state in effect, not the stored choice: with isMutedFirst true, the first tap stores
  // false and the sound comes on. Raising the count makes MuteToggleOverlay flash.
  function toggleSound() {
    setChosenMuted(!muted);
    setTrigger((count) => count + 1);
  }

  function openWorld() {
    router.push({ pathname: SCREENS.WORLD_DETAIL, params: { chatId: chat.id, from: screen } });
  }

  // Later siblings lie on top, so the order matters: the video, then the sound button over the
  // whole card, then texts and actions that take their own presses. Put after them, the sound
  // button would swallow those presses. The layers between use box-none or none to let other taps
  // reach it.
  return (
    <View style={styles.card}>
      {promo && (
        <VideoPlayer
          videoUrl={videoUrl}
          posterUrl={posterUrl}
          focus={focus}
          isViewable={isPlaying}
          muted={muted}
          onCurrentTimeMs={setCurrentTimeMs}
          onDurationMs={(length) => setReady({ url: videoUrl, durationMs: length })}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Pressable
        aria-label="Sound"
        aria-pressed={!muted}
        accessibilityRole="button"
        android_disableSound
        onPress={toggleSound}
        style={StyleSheet.absoluteFill}
      />
      <MuteToggleOverlay muted={muted} trigger={trigger} />
      <View style={styles.bottom} pointerEvents="box-none">
        {activeCue && <SubtitleOverlay text={activeCue.text} />}
        <LinearGradient colors={scrim} style={styles.info} pointerEvents="box-none">
          <ChatInfoOverlay
            avatarUrl={media.profiles.find(({ type }) => type === MediaType.image)?.url}
            characterName={chat.name}
            biography={chat.biography}
            onPressInfo={openWorld}
          />
          {footer({ currentTimeMs, durationMs })}
        </LinearGradient>
      </View>
      <ShortFormActionStack
        hasSubtitle={track !== undefined}
        subtitleOn={subtitleOn}
        onPressCc={() => setSubtitleOn(!subtitleOn)}
        bottomOffset={bottomOffset}
        {...actions}
      />
      {durationMs === 0 && isPlaying && (
        <View style={styles.loading} pointerEvents="none">
          <ActivityIndicator size="large" color={colors.white[100]} />
        </View>
      )}
    </View>
  );
}

/**
 * The foot grows upwards from the bottom edge, with the subtitle above the shaded part. The
 * paddingTop of 40 gives the gradient room to darken before the name begins.
 */
const styles = StyleSheet.create({
  card: { flex: 1, backgroundColor: colors.black[100] },
  bottom: { position: 'absolute', start: 0, end: 0, bottom: 0, gap: 8 },
  info: { gap: 12, padding: 16, paddingTop: 40 },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
