import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { isMidnightEnabled } from '@/core/isMidnightEnabled';
import { SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { type Size, useMeasuredSize } from '@/design/frames/useMeasuredSize';
import { getPosterUrl } from '@/discovery/media/chatMedia';
import { Media } from '@/discovery/media/Media';
import { Picture } from '@/discovery/media/Picture';
import { isEventUser } from '@/engagement/isEventUser';

import { CardCorner } from './CardCorner';
import { SearchItemBadges } from './SearchItemBadges';
import { SearchItemContent } from './SearchItemContent';
import type { SearchItemProps } from './searchItemProps';
import { SearchItemStats } from './SearchItemStats';
import { useSearchItem } from './useSearchItem';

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
  const press = propsHandlePress ? () => propsHandlePress(data) : card.handlePress;

  return (
    <View
      style={style}
      onLayout={(event) => {
        if (index === 0) setWidth?.(event.nativeEvent.layout.width);
      }}
    >
      <Touchable aria-label={data.name} activeOpacity={0.8} onPress={press}>
        <View style={styles.thumbnail}>
          <Thumbnail key={data.id} data={data} isViewable={isViewable} />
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

function Thumbnail({ data, isViewable }: Pick<SearchItemProps, 'data' | 'isViewable'>) {
  const [size, measure] = useMeasuredSize();
  const hasPoster = getPosterUrl(data.chat_media) !== undefined;

  return (
    <View style={StyleSheet.absoluteFill} onLayout={measure}>
      {hasPoster && size && <Poster data={data} size={size} />}
      {!hasPoster && (
        <Media
          chatMedia={data.chat_media}
          isViewable={isViewable ?? false}
          loop
          hidePagination
          disableSwipe
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

function Poster({ data, size }: Pick<SearchItemProps, 'data'> & { size: Size }) {
  const url = getPosterUrl(data.chat_media, size);
  return url && <Picture url={url} />;
}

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
