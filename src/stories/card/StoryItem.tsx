/*
 * Draws a story as a pressable tile with a favourite button over its lower corner. StoryItem reads
 * the story record, fills its gaps with fallbacks and leaves the press to the caller. StoryHeart
 * takes only starting values from the record; from then on its flag and count come from
 * useStoryFavoritesManager.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { MessageRole } from '@/chat/conversationRecords';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { formatNumber } from '@/design/format/formatNumber';
import { IcBubbleFill12 } from '@/design/icons/bubble';
import { IcHeartFill24, IcHeartOutline24 } from '@/design/icons/heart';
import { Typography } from '@/design/Typography';
import type { ConversationStory } from '@/stories/storyRecords';
import { useStoryFavoritesManager } from '@/stories/useStoryFavoritesManager';

import { HighlightMessage } from './HighlightMessage';
import { StoryPicture } from './StoryPicture';

const UNKNOWN = 'Unknown';

function authorLabel({ author }: ConversationStory): string {
  return author?.handle ? `@${author.handle}` : author?.nickname || UNKNOWN;
}

interface StoryItemProps {
  story: ConversationStory;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A story as every list shows it: where it comes from, its best line, who published it. */
export function StoryItem({ story, onPress, style }: StoryItemProps) {
  const { t } = useTranslation();
  // The highlight may be missing or have empty content, and the tile then has no bubble. Any role
  // other than assistant is drawn on the user's side.
  const { title, total_message_count, highlight_message: highlight } = story;
  // Only null and undefined are replaced here, so an empty chat name stays empty.
  const chatName = story.story_metadata?.chat_name ?? UNKNOWN;
  // Destructuring walks the string by code points, so a name that begins with an emoji gives no
  // half of a surrogate pair, as chatName[0] could. The default covers the empty name.
  const [initial = ''] = chatName;

  return (
    <View style={style}>
      <Touchable activeOpacity={0.7} onPress={onPress} style={styles.tile}>
        <View style={styles.source}>
          <StoryPicture
            size={48}
            badgeSize={20}
            url={story.chat?.media.profiles[0]?.url}
            name={chatName}
          />
          <View style={styles.texts}>
            <Typography variant="profile3" numberOfLines={2}>
              {title}
            </Typography>
            <View style={styles.caption}>
              <Typography
                variant="smallCaption"
                color={colors.white[40]}
                numberOfLines={1}
                style={styles.from}
              >
                {`${t('character.stories.storyFrom')} `}
                <Text style={styles.name}>{chatName}</Text>
              </Typography>
              <Typography variant="smallCaption" color={colors.white[40]}>
                {' · '}
              </Typography>
              <IcBubbleFill12 color={colors.white[40]} />
              <Typography variant="smallCaption" color={colors.white[40]} style={styles.count}>
                {total_message_count}
              </Typography>
            </View>
          </View>
        </View>
        {!!highlight?.content && (
          <HighlightMessage
            content={highlight.content}
            isAssistant={highlight.role === MessageRole.assistant}
            avatarUrl={highlight.role_media?.url}
            characterInitial={initial}
          />
        )}
        <Typography
          variant="smallCaption"
          color={colors.white[60]}
          numberOfLines={1}
          style={styles.author}
        >
          {authorLabel(story)}
        </Typography>
      </Touchable>
      <StoryHeart story={story} />
    </View>
  );
}

/** Stands beside the card's own touch area, so that a screen reader finds both. */
function StoryHeart({ story }: { story: ConversationStory }) {
  const { t, currentLanguage } = useTranslation();
  // The statistics may be missing, in which case the initial count is undefined.
  const { isFavorite, favoriteCount, isToggling, toggleStoryFavorite } = useStoryFavoritesManager({
    storyId: story.id,
    initialFavorite: story.is_favorite,
    initialCount: story.statistics?.favorite_count,
  });
  // The label names what a press will do, and the handler sends the state that is wanted, not the
  // present one: a favourite story sends isFavorite false. Being disabled during a toggle keeps a
  // second press from starting another change.
  return (
    <Touchable
      aria-label={t(isFavorite ? 'story.view.unlikeStory' : 'story.view.likeStory')}
      disabled={isToggling}
      onPress={() => toggleStoryFavorite({ storyId: story.id, isFavorite: !isFavorite })}
      style={styles.heart}
    >
      {isFavorite ? <IcHeartFill24 size={20} /> : <IcHeartOutline24 size={20} />}
      <Typography variant="caption">{formatNumber(favoriteCount, currentLanguage)}</Typography>
    </Touchable>
  );
}

/**
 * The heart and the author's line share one row without sharing a parent. The heart's offsets of
 * 16 equal the tile's padding and its height of 20 equals the author's line height, so these must
 * change together. The author's limit of 70% leaves room for the heart. In the caption only `from`
 * shrinks, so a long chat name is cut before the message count is.
 */
const styles = StyleSheet.create({
  tile: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: colors.white[5] },
  source: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  caption: { flexDirection: 'row', alignItems: 'center' },
  from: { flexShrink: 1 },
  name: { color: colors.white[80] },
  count: { marginStart: 4 },
  author: { alignSelf: 'flex-end', maxWidth: '70%', lineHeight: 20 },
  heart: {
    position: 'absolute',
    start: 16,
    bottom: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 20,
  },
});
