import { LinearGradient } from 'expo-linear-gradient';
import { useIsFocused } from 'expo-router';
import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';

import { mediaUrl } from '@/core/network/mediaUrl';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import type { CardProps } from '@/discovery/explore/cardProps';
import { cardPictureUrl, ChatCardType } from '@/discovery/explore/cardType';
import { getShortformVideo, MediaType } from '@/discovery/media/chatMedia';
import { VideoPlayer } from '@/discovery/media/VideoPlayer';
import { useSubtitle } from '@/discovery/subtitles/useSubtitle';
import { useIsSoundAllowed } from '@/platform/video';

import { ChatInfoOverlay } from './ChatInfoOverlay';
import { MuteToggleOverlay } from './MuteToggleOverlay';
import { ShortFormActionStack } from './ShortFormActionStack';
import { ShortformProgressBar } from './ShortformProgressBar';
import { SubtitleOverlay } from './SubtitleOverlay';
import { subtitleUrl } from './subtitleUrl';

const scrim = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)'] as const;

/** A card that plays the chat's short video. A tap turns the sound on or off. */
export function ConversationCardShortform({
  item,
  size,
  isRender,
  onPressSend,
  ...actions
}: CardProps) {
  const { t, currentLanguage } = useTranslation();
  const isFocused = useIsFocused();
  const isSoundAllowed = useIsSoundAllowed();
  const [chosenMuted, setChosenMuted] = useState<boolean>();
  const [trigger, setTrigger] = useState(0);
  const [subtitleOn, setSubtitleOn] = useState(true);
  const [currentTimeMs, setCurrentTimeMs] = useState(0);
  const [ready, setReady] = useState({ url: '', durationMs: 0 });

  const media = item.chat_media;
  const promo = getShortformVideo(media);
  const videoUrl = promo ? mediaUrl(promo.url) : '';
  const durationMs = ready.url === videoUrl ? ready.durationMs : 0;
  const track = subtitleUrl(promo, currentLanguage);
  const muted = chosenMuted ?? !isSoundAllowed;
  const { activeCue } = useSubtitle({ url: subtitleOn ? track : undefined, currentTimeMs });

  function toggleSound() {
    setChosenMuted(!muted);
    setTrigger((count) => count + 1);
  }

  return (
    <View style={styles.card}>
      {promo && (
        <VideoPlayer
          videoUrl={videoUrl}
          posterUrl={cardPictureUrl(ChatCardType.SHORTFORM, media, size)}
          // At the feed's end the first card plays already, out of sight, until it takes over.
          isViewable={isRender && isFocused && !item._loopId}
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
            characterName={item.name}
            biography={item.biography}
          />
          <Radius100Button
            testID="explore-start-conversation-button"
            textVariant="button1"
            onPress={onPressSend}
          >
            {t('world.startConversation')}
          </Radius100Button>
        </LinearGradient>
      </View>
      <ShortFormActionStack
        hasSubtitle={track !== undefined}
        subtitleOn={subtitleOn}
        onPressCc={() => setSubtitleOn(!subtitleOn)}
        {...actions}
      />
      <ShortformProgressBar currentTimeMs={currentTimeMs} durationMs={durationMs} />
      {durationMs === 0 && isRender && (
        <View style={styles.loading} pointerEvents="none">
          <ActivityIndicator size="large" color={colors.white[100]} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, backgroundColor: colors.black[100] },
  bottom: { position: 'absolute', start: 0, end: 0, bottom: 0, gap: 8 },
  info: { gap: 12, padding: 16, paddingTop: 40 },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
