/*
 * Draws one creator as a row with picture, name and counts, and under it a sideways strip of their
 * chats if there are any. The row opens the creator by handle, while each chat is handed to its
 * own card along with the screen it was opened from. Missing statistics, media or chats leave out
 * their part and don't break the row.
 */
import { StyleSheet, View } from 'react-native';

import type { Translate } from '@/core/i18n/i18n';
import { useTranslation } from '@/core/i18n/useTranslation';
import { type Screen, SCREENS } from '@/core/navigation/screens';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { LtrHorizontalScrollView } from '@/design/tabs/LtrHorizontalScrollView';
import { Typography } from '@/design/Typography';
import { CharacterItem } from '@/discovery/cards/CharacterItem';
import { CreatorPicture } from '@/profiles/creators/CreatorPicture';
import { openCreator } from '@/profiles/creators/openCreator';
import type { CreatorListItem } from '@/profiles/creators/creatorRecords';

/** Both counts, or the one that there is. */
function countsLine({ statistics }: Pick<CreatorListItem, 'statistics'>, t: Translate) {
  // Missing statistics count as zero, and a count of zero is not shown.
  const { follower_count = 0, conversation_message_count = 0 } = statistics ?? {};
  // A count that is not above zero leaves `false` in the list, which the filter takes out before
  // the join. With 12 followers and no chats the line is the followers alone, without a separator;
  // with neither it is an empty text.
  return [
    follower_count > 0 && `${follower_count} ${t('search.followers')}`,
    conversation_message_count > 0 && `${conversation_message_count} ${t('search.newChats')}`,
  ]
    .filter(Boolean)
    .join(' ・ ');
}

interface SearchFollowingItemProps {
  data: CreatorListItem;
  from?: Screen;
}

/** A creator whom the user follows, over what they have made. */
export function SearchFollowingItem({ data, from = SCREENS.SEARCH_TAB }: SearchFollowingItemProps) {
  const { t } = useTranslation();
  const chats = data.chats ?? [];

  // The strip stands outside the `Touchable`, so a tap on a chat doesn't also open the creator. It
  // scrolls sideways inside a list that scrolls down, hence `nestedScrollEnabled`.
  return (
    <View style={styles.item}>
      <Touchable onPress={() => openCreator(data.handle)} style={styles.creator}>
        <CreatorPicture url={data.media?.profile?.url} name={data.nickname} size={44} />
        <View style={styles.texts}>
          <Typography variant="profile3" numberOfLines={1}>
            {data.nickname}
          </Typography>
          <Typography variant="smallCaption" color={colors.white[60]} numberOfLines={1}>
            {countsLine(data, t)}
          </Typography>
        </View>
      </Touchable>
      {chats.length > 0 && (
        <LtrHorizontalScrollView
          nestedScrollEnabled
          showsHorizontalScrollIndicator={false}
          style={styles.strip}
        >
          {chats.map((chat) => (
            <CharacterItem key={chat.id} data={chat} from={from} />
          ))}
        </LtrHorizontalScrollView>
      )}
    </View>
  );
}

/**
 * The row's measures are reckoned with in `SearchFollowingTab`, whose estimated item size adds up
 * the paddings, the picture and the strip; change them together.
 */
const styles = StyleSheet.create({
  item: {
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.white[5],
  },
  creator: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  strip: { height: 180, marginTop: 12 },
});
