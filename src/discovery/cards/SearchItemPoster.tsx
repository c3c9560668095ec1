/*
 * Draws a chat as a card with picture, badges, texts and counts inside one button. Most values
 * come straight from the chat's record, while useSearchItem supplies the favourite state and
 * count, the tags and the usual press. The like and menu controls are drawn last, over the
 * picture.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { isMidnightEnabled } from '@/core/isMidnightEnabled';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { Media } from '@/discovery/media/Media';
import { isEventUser } from '@/engagement/isEventUser';

import { CardCorner } from './CardCorner';
import { SearchItemBadges } from './SearchItemBadges';
import { SearchItemContent } from './SearchItemContent';
import type { SearchItemProps } from './searchItemProps';
import { SearchItemStats } from './SearchItemStats';
import { useSearchItem } from './useSearchItem';

/**
 * Darkens the top of the picture, where the badges and controls lie.
 */
const shade = ['rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0)'] as const;

/** The card with the chat's picture. */
export function SearchItemPoster({
  data,
  index,
  screen,
  isViewable = false,
  showPrivate = false,
  style,
  setWidth,
  setIsModal,
  propsHandlePress,
}: SearchItemProps) {
  const card = useSearchItem({ data, index, screen });
  // The first poster takes the place of the chat's own media. It is wrapped as a single image
  // profile with its URL as the id; without a poster, Media gets chat_media as it is.
  const poster = data.chat_media.posters?.[0]?.url;
  // A handler from the parent replaces the usual press and doesn't run in addition to it.
  const press = propsHandlePress ? () => propsHandlePress(data) : card.handlePress;

  // CardCorner is a sibling of the button, so a like doesn't open the chat as well. The lock needs
  // is_public to be exactly false: a record without that field gets none unless showPrivate is
  // set.
  return (
    <View
      style={style}
      onLayout={(event) => {
        // Only the first card reports, so the parent gets one width and not one from each card.
        if (index === 0) setWidth?.(event.nativeEvent.layout.width);
      }}
    >
      <Touchable aria-label={data.name} activeOpacity={0.8} onPress={press}>
        <View style={styles.thumbnail}>
          <Media
            chatMedia={
              poster ? { profiles: [{ id: poster, type: 'image', url: poster }] } : data.chat_media
            }
            isViewable={isViewable}
            loop
            hidePagination
            disableSwipe
            style={StyleSheet.absoluteFill}
          />
          <LinearGradient colors={shade} style={styles.shade} pointerEvents="none" />
          <SearchItemBadges
            showPrivate={showPrivate || data.is_public === false}
            showMidnightCall={isMidnightEnabled() && data.is_voice_call_enabled === true}
          />
        </View>
        <SearchItemContent
          name={data.name}
          subTitle={data.sub_title}
          biography={data.biography ?? ''}
          tags={card.sortTags}
          hasTags={card.hasTags}
          isEventUser={isEventUser(data.creator?.handle ?? '')}
          hideSubTitle
          tagsNumberOfLines={1}
        />
        <SearchItemStats
          conversationCount={data.statistics?.conversation_message_count ?? 0}
          favoritesCount={card.favoritesCount}
          creatorHandle={screen === SCREENS.MY ? undefined : data.creator?.handle}
        />
      </Touchable>
      <CardCorner
        isFavorite={card.isFavorite}
        onPressLike={card.handlePressLike}
        onPressMore={setIsModal && (() => setIsModal(data))}
      />
    </View>
  );
}

/**
 * The picture's height follows the card's width: 150 wide gives 180 high.
 */
const styles = StyleSheet.create({
  thumbnail: {
    width: '100%',
    aspectRatio: 180 / 216,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.gray[6],
  },
  shade: { position: 'absolute', top: 0, start: 0, end: 0, height: 48 },
});
