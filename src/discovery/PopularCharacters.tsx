/*
 * Draws up to three profile pictures from the ranked chats in a centred row. The order of `places`
 * is the order on screen, while `rank` is the index in the fetched list.
 */
import { StyleSheet, View } from 'react-native';

import { mediaUrl } from '@/core/network/mediaUrl';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';

import { useGetRankedChats } from './rankedChatQueries';

/** The most popular character stands in the middle. */
const places = [
  { rank: 1, size: 40 },
  { rank: 0, size: 60 },
  { rank: 2, size: 40 },
];

/** Those that most people talk to, side by side: the pictures of an invitation. */
export function PopularCharacters({ tag }: { tag?: string }) {
  // Until the first page arrives the list is empty; minHeight keeps the row as high as the largest
  // picture.
  const chats = useGetRankedChats({ tag }).data?.pages.flatMap(({ items }) => items) ?? [];

  return (
    <View style={styles.pictures}>
      {places.map(({ rank, size }) => {
        // A rank with no chat or no picture leaves its place out.
        const picture = chats[rank]?.chat_media.profiles[0]?.url;
        return (
          picture && (
            <ProfileImgLoadingComponent
              key={rank}
              url={mediaUrl(picture, { width: size, height: size })}
              size={size}
            />
          )
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  pictures: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 60,
    marginBottom: 24,
  },
});
