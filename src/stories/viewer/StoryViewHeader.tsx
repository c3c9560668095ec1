/*
 * Draws the bar over an open story: the way back, the character and title, the balance in keps and
 * the story's menu. The record comes from the caller and may be absent, in which case the menu
 * button is missing and the profile can't be pressed. The header measures its own height so that a
 * shade behind it can reach a little further down, over the messages.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { router, useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { IcAngleLeftOutline24 } from '@/design/icons/angle';
import { IcDotsVerticalOutline24 } from '@/design/icons/dots';
import { Skeleton } from '@/design/images/Skeleton';
import { Typography } from '@/design/Typography';
import { StoryPicture } from '@/stories/card/StoryPicture';
import type { ConversationStory } from '@/stories/storyRecords';
import { KepBalance } from '@/wallet/KepBalance';
import { usePoint } from '@/wallet/pointQueries';

import { useStoryMenu } from './useStoryMenu';

/** How far the shade reaches below the header, over the first messages. */
const FADE = 20;

interface StoryViewHeaderProps {
  storyId: string;
  /**
   * May be empty; then no heading is drawn.
   */
  title: string;
  story?: ConversationStory;
  /**
   * While true, a skeleton takes the place of the whole profile, even when the title is already
   * known.
   */
  isLoading: boolean;
}

export function StoryViewHeader({ storyId, title, story, isLoading }: StoryViewHeaderProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  // Stays 0 until the first layout. A header 100 high then gets a shade of 120: solid for the
  // first 60%, that is 72, and fading out over the other 48. The shade is positioned absolutely,
  // so its growth doesn't change the height measured here.
  const [height, setHeight] = useState(0);
  const { refetch: refetchBalance } = usePoint();
  const menu = useStoryMenu({ storyId, title, story });
  // Undefined until the record is there, and also for a story without a conversation. The profile
  // is disabled then, so openWorld isn't reached without a chat id.
  const chat = story?.conversation?.chat;

  // Runs whenever the screen gains focus, so the balance is up to date after a visit to the shop.
  // Without useCallback each render would pass a new function and refetch again. `void` drops the
  // promise, because an effect may return nothing but a cleanup function.
  useFocusEffect(useCallback(() => void refetchBalance(), [refetchBalance]));

  const openWorld = () =>
    router.push({
      pathname: SCREENS.WORLD_DETAIL,
      params: { chatId: chat?.id, from: SCREENS.STORY_VIEW },
    });

  // The gradient ends in the same black with 00 appended as its alpha, which works only while
  // colors.black[100] is a six-digit hex string.
  return (
    <View
      style={[styles.header, { paddingTop: top }]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <LinearGradient
        colors={[colors.black[100], `${colors.black[100]}00`]}
        locations={[0.6, 1]}
        style={[styles.shade, { height: height + FADE }]}
      />
      <View style={styles.bar}>
        <Touchable
          testID="back-button-header-back"
          aria-label={t('common.back')}
          onPress={() => router.back()}
        >
          <IcAngleLeftOutline24 />
        </Touchable>
        {isLoading ? (
          <View style={styles.profile}>
            <Skeleton width={160} height={48} borderRadius={10} />
          </View>
        ) : (
          <Touchable
            testID="story-view-character-profile-button"
            role="link"
            disabled={!chat}
            onPress={openWorld}
            style={styles.profile}
          >
            {chat && (
              <StoryPicture
                size={32}
                badgeSize={14}
                url={chat.media.profiles[0]?.url}
                name={chat.name}
              />
            )}
            <View style={styles.texts}>
              {title !== '' && (
                <Typography variant="profile3" role="heading" numberOfLines={1}>
                  {title}
                </Typography>
              )}
              {!!chat?.name && (
                <Typography variant="smallCaption" color={colors.white[60]} numberOfLines={1}>
                  {t('story.view.storyWith', { characterName: chat.name })}
                </Typography>
              )}
            </View>
          </Touchable>
        )}
        <KepBalance />
        {story && (
          <Touchable
            testID="story-view-more-button"
            aria-label={t('more.title')}
            onPress={menu.open}
          >
            <IcDotsVerticalOutline24 />
          </Touchable>
        )}
      </View>
      {menu.overlays}
    </View>
  );
}

/**
 * The header comes before the messages in the page, so it needs the zIndex for its shade to lie
 * over them. With pointerEvents off, the shade lets touches through to the messages below.
 */
const styles = StyleSheet.create({
  header: { zIndex: 1 },
  shade: { position: 'absolute', top: 0, start: 0, end: 0, pointerEvents: 'none' },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 56, paddingHorizontal: 16 },
  profile: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
});
