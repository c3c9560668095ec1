/*
 * Shows one chat's short video full screen once the chat has loaded, and closes itself for users
 * outside the test group. The template waits for the chat and for the sync status; Viewer then
 * joins the stage to favourites, sharing and the sheets. Presses that open a sheet or start a
 * conversation go through a ref that CardSheets fills.
 */
import { router, useIsFocused } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useGetPublicChat } from '@/chat/chatQueries';
import type { Chat } from '@/chat/chatRecords';
import { shownFavoriteCount } from '@/chat/favorites/shownFavoriteCount';
import { useChatFavoritesManager } from '@/chat/favorites/useChatFavoritesManager';
import { STATISTICS_EVENTS } from '@/core/analytics/statisticsEvents';
import { StatisticsFactory } from '@/core/analytics/StatisticsFactory';
import { useTranslation } from '@/core/i18n/useTranslation';
import { SCREENS } from '@/core/navigation/screens';
import { isChatShortformAbt } from '@/core/sync/AppApi';
import { useAppSyncStatus } from '@/core/sync/syncQueries';
import { colors } from '@/design/colors';
import { type CardRoads, CardSheets } from '@/discovery/explore/CardSheets';
import { getShortformVideo } from '@/discovery/media/chatMedia';
import { shareCharacter } from '@/profiles/sharing/sharing';

import { ShortformStage } from './ShortformStage';
import { ShortformViewerFooter } from './ShortformViewerFooter';
import { ShortformViewerHeader } from './ShortformViewerHeader';

/**
 * One value for the stage, the favourites, sharing and the sheets, so they all name the same
 * screen.
 */
const screen = SCREENS.SHORTFORM_VIEWER;

/**
 * Without a screen to go back to, as when the viewer is the first one opened, the search tab takes
 * its place.
 */
const close = () => (router.canGoBack() ? router.back() : router.replace(SCREENS.SEARCH_TAB));

interface ShortformViewerTemplateProps {
  chatId: string;
  /** Where it was opened. */
  from?: string;
}

/** One chat's short video on the whole screen, for the group that tests it. */
export function ShortformViewerTemplate({ chatId, from }: ShortformViewerTemplateProps) {
  const { data: sync } = useAppSyncStatus();
  const chat = useGetPublicChat(chatId).data?.item;
  // While the sync status is undefined the group is unknown, and nobody is sent away yet. Only a
  // status that has arrived without the test closes the viewer.
  const isOutside = sync !== undefined && !isChatShortformAbt(sync.abts);

  // Leaving is navigation, so it waits for an effect and does not happen during rendering.
  useEffect(() => {
    if (isOutside) close();
  }, [isOutside]);

  // The spinner stands for a chat still loading and also for one without a short video. The header
  // comes last and outside that choice, so the viewer can be closed in either case.
  return (
    <View style={styles.screen}>
      <StatusBar style="light" />
      {chat && getShortformVideo(chat.chat_media) ? (
        <Viewer chat={chat} from={from} />
      ) : (
        <View style={styles.loading} pointerEvents="none">
          <ActivityIndicator size="large" color={colors.white[100]} />
        </View>
      )}
      <ShortformViewerHeader onClose={close} />
    </View>
  );
}

/**
 * Kept apart from the template because its hooks need a loaded chat: it mounts only when there is
 * one, and that mounting also marks the view to be logged.
 */
function Viewer({ chat, from }: { chat: Chat; from?: string }) {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const { bottom } = useSafeAreaInsets();
  // Null until CardSheets has mounted, so the presses use ?. and do nothing before that.
  const roads = useRef<CardRoads>(null);
  const { isLike, toggleFavorite } = useChatFavoritesManager({
    chatId: chat.id,
    initialFavorite: chat.is_favorite,
    screenName: screen,
    tags: chat.tags,
  });

  // An effect event reads the current chat and `from` without being a dependency. The effect can
  // therefore run on mounting alone, and a refetched chat is not logged as a second view.
  const logView = useEffectEvent(() =>
    StatisticsFactory.getInstance().logEvent({
      event: STATISTICS_EVENTS.VIEW_SHORTFORM_VIEWER,
      properties: { from, chat_id: chat.id, chat_name: chat.name },
    }),
  );
  useEffect(() => logView(), []);

  // The video plays only while this screen has focus, and starts with sound. An inset of 34 makes
  // bottomOffset 48, which lifts the actions along with the footer, as that pads itself by the
  // same inset. The like count is worked out from isLike, so it is computed anew when the heart is
  // pressed.
  return (
    <>
      <ShortformStage
        chat={chat}
        screen={screen}
        isPlaying={isFocused}
        isMutedFirst={false}
        footer={(times) => (
          <ShortformViewerFooter
            {...times}
            label={t('shortform.viewer.send_message')}
            onPressSend={() => roads.current?.start()}
          />
        )}
        bottomOffset={bottom + 14}
        isLike={isLike}
        favoritesCount={shownFavoriteCount(chat, isLike)}
        onPressLike={toggleFavorite}
        onPressFavoriteList={() => roads.current?.openLikers()}
        commentCount={chat.statistics?.comment_count ?? 0}
        onPressComment={() => roads.current?.openComments()}
        onPressShare={() => void shareCharacter(chat.id, chat.name, screen)}
        onPressMore={() => roads.current?.openMenu()}
      />
      <CardSheets ref={roads} chat={chat} screen={screen} from={from} />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black[100] },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
