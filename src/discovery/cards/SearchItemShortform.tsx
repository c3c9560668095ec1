/*
 * Draws a chat as a tall video card with two destinations: a press on the video opens the viewer,
 * a press on the texts or the counts opens what the poster card would. Both ask the same tap guard
 * first. As in the poster card, useSearchItem supplies the favourite state, its count and the
 * usual press. Information draws the texts over the lower end of the video.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { mediaUrl } from '@/core/network/mediaUrl';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { Typography } from '@/design/Typography';
import { writeTags } from '@/discovery/hashtags';
import { Media } from '@/discovery/media/Media';

import { CardCorner } from './CardCorner';
import { getDisplayTags } from './displayTags';
import type { SearchItemProps } from './searchItemProps';
import { SearchItemStats } from './SearchItemStats';
import { useSearchItem } from './useSearchItem';
import { useTapDebounce } from './useTapDebounce';

/**
 * Also the size of the empty circle for a chat without a picture, so the name stays in the same
 * place.
 */
const AVATAR = 28;
/**
 * The two shades mirror each other: 40% black at the outer edge, clear towards the middle, so that
 * icons and texts stand out from a bright video.
 */
const topShade = ['rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0)'] as const;
const bottomShade = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.4)'] as const;

/** The tall card that plays the beginning of the chat's short video. */
export function SearchItemShortform({
  data,
  index,
  screen,
  isViewable = false,
  style,
  setWidth,
  setIsModal,
  propsHandlePress,
}: SearchItemProps) {
  const card = useSearchItem({ data, index, screen });
  // Shared by openDetail and openViewer, so a press on the video right after one on the texts is
  // held back too. With a guard for each, both pages could open.
  const isAllowed = useTapDebounce();
  const press = propsHandlePress ? () => propsHandlePress(data) : card.handlePress;
  const openDetail = () => {
    if (isAllowed()) press();
  };

  // Goes to the router directly, so propsHandlePress has no say over a press on the video.
  function openViewer() {
    if (!isAllowed()) return;
    router.push({
      pathname: SCREENS.SHORTFORM_VIEWER,
      params: { chatId: data.id, from: SCREENS.SEARCH_TAB },
    });
  }

  // Later siblings lie on top. The button for the video covers the whole picture, so the texts and
  // the corner controls have to come after it to get their own presses. The shade and the NSFW
  // label take no touches and let a press through to what lies beneath.
  return (
    <View
      style={[styles.card, style]}
      onLayout={(event) => {
        // This is the width of the outer box, so it includes the card's padding.
        if (index === 0) setWidth?.(event.nativeEvent.layout.width);
      }}
    >
      <View style={styles.thumbnail}>
        <Media
          chatMedia={data.chat_media}
          isViewable={isViewable}
          previewLoop
          hidePagination
          style={StyleSheet.absoluteFill}
        />
        <LinearGradient colors={topShade} style={styles.topShade} pointerEvents="none" />
        <Touchable
          aria-label={data.name}
          activeOpacity={1}
          onPress={openViewer}
          style={StyleSheet.absoluteFill}
        />
        <Touchable activeOpacity={0.8} onPress={openDetail} style={styles.information}>
          <Information data={data} />
        </Touchable>
        {data.is_available_nsfw && (
          <View style={styles.nsfw} pointerEvents="none">
            <Typography variant="smallCaption" fontSize={10}>
              NSFW
            </Typography>
          </View>
        )}
        <CardCorner
          isFavorite={card.isFavorite}
          onPressLike={card.handlePressLike}
          onPressMore={setIsModal && (() => setIsModal(data))}
        />
      </View>
      <Touchable activeOpacity={0.8} onPress={openDetail}>
        <SearchItemStats
          conversationCount={data.statistics?.conversation_message_count ?? 0}
          favoritesCount={card.favoritesCount}
          creatorHandle={screen === SCREENS.MY ? undefined : data.creator?.handle}
        />
      </Touchable>
    </View>
  );
}

/** Whose clip it is. */
function Information({
  data: { name, biography, tags, chat_media },
}: Pick<SearchItemProps, 'data'>) {
  const avatar = chat_media.profiles[0]?.url;
  // The tags that aren't written are only counted: with 3 left over, "+3" follows the others, and
  // with 0 nothing does.
  const { visibleTags, remainingCount } = getDisplayTags(tags);

  // The `!!` turns a missing or empty biography into false, so no bare string ends up among the
  // children.
  return (
    <LinearGradient colors={bottomShade} style={styles.texts}>
      <View style={styles.row}>
        {avatar ? (
          <ProfileImgLoadingComponent size={AVATAR} url={mediaUrl(avatar)} />
        ) : (
          <View style={styles.noAvatar} />
        )}
        <View style={styles.names}>
          <Typography variant="smallCaption" fontSize={10} color={colors.white[80]}>
            Clip from
          </Typography>
          <Typography variant="profile3" numberOfLines={1}>
            {name}
          </Typography>
        </View>
      </View>
      {!!biography && (
        <Typography variant="bio" numberOfLines={2} lineHeight={16}>
          {biography}
        </Typography>
      )}
      {visibleTags.length > 0 && (
        <Typography variant="smallCaption" color={colors.white[80]} numberOfLines={1}>
          {writeTags(visibleTags)}
          {remainingCount > 0 && (
            <Typography variant="smallCaption" color={colors.white[50]}>
              {`+${remainingCount}`}
            </Typography>
          )}
        </Typography>
      )}
    </LinearGradient>
  );
}

/**
 * The padding of 4 on both sides comes off the video's width: a card 187.5 wide leaves 179.5,
 * which makes the video 320 high.
 */
const styles = StyleSheet.create({
  card: { padding: 4 },
  thumbnail: {
    width: '100%',
    aspectRatio: 179.5 / 320,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.gray[6],
  },
  topShade: { position: 'absolute', top: 0, start: 0, end: 0, height: 48 },
  information: { position: 'absolute', bottom: 0, start: 0, end: 0 },
  texts: { gap: 6, padding: 8, paddingTop: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  names: { flex: 1 },
  noAvatar: {
    width: AVATAR,
    height: AVATAR,
    borderRadius: AVATAR / 2,
    backgroundColor: colors.gray[10],
  },
  nsfw: {
    position: 'absolute',
    bottom: 8,
    end: 8,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: colors.black[60],
  },
});
