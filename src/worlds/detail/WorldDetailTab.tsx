/*
 * Lays out a world's details from top to bottom: head, characters, creator, first chat, persona
 * and the latest comment. Almost everything is read from the one chat record passed in; only the
 * comment comes from a query made here. Preview mode drops the share button and the comment block,
 * and parts without data, such as creator and persona, are left out. The tab does not scroll by
 * itself, so the parent supplies the scroll view.
 */
import { StyleSheet, View } from 'react-native';

import type { Chat } from '@/chat/chatRecords';
import { useChatComments } from '@/comments/commentQueries';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Radius100Button } from '@/design/controls/Radius100Button';
import { Touchable } from '@/design/controls/Touchable';
import { IcShareOutline24 } from '@/design/icons/share';
import { LtrHorizontalScrollView } from '@/design/tabs/LtrHorizontalScrollView';
import { Typography } from '@/design/Typography';
import { isEventUser } from '@/engagement/isEventUser';
import { shareCharacter } from '@/profiles/sharing/sharing';
import { WorldCharacterItem } from '@/worlds/characters/WorldCharacterItem';
import { FirstChat, mainPicture } from '@/worlds/FirstChat';
import { WorldBubble } from '@/worlds/WorldBubble';

import { CommentPreview } from './CommentPreview';
import { useReadingTime } from './useReadingTime';
import { WorldCreator } from './WorldCreator';
import { WorldHead } from './WorldHead';
import { WorldPersona } from './WorldPersona';

interface WorldDetailTabProps {
  chat: Chat;
  /**
   * Handed on to WorldCreator, which calls it after a follow or unfollow has succeeded.
   */
  refetchChat?: () => void;
  /** The user made this world. */
  isCanEdit: boolean;
  /** Shows what the author has written so far: nobody can like, share or comment on it. */
  isPreview?: boolean;
  /**
   * The tab cannot change tabs itself; LoadedWorld passes a function that switches to the
   * comments. It has no effect in a preview, where the block is not drawn.
   */
  onPressCommentPreview?: () => void;
}

/** All that one reads about a world before one starts to talk. */
export function WorldDetailTab({
  chat,
  refetchChat,
  isCanEdit,
  isPreview = false,
  onPressCommentPreview,
}: WorldDetailTabProps) {
  const { t } = useTranslation();
  // A chat without a characters list counts as having none: the title shows 0 and the row stays
  // empty.
  const { id, name, creator, characters = [], persona } = chat;
  // Worked out once, because both the first-chat section and the bubble's avatar show this
  // picture.
  const picture = mainPicture(chat.chat_media.profiles);
  useReadingTime(id, chat.tags);

  // The texts fall back with || rather than ??, so an empty intro or first message also gives way
  // to its placeholder instead of leaving a blank. The optional chaining covers a missing messages
  // list as well as an empty one.
  return (
    <>
      <View style={[styles.block, isEventUser(creator?.handle ?? '') && styles.ofEvent]}>
        <WorldHead chat={chat} isPreview={isPreview} />
        <View style={styles.title}>
          <Typography variant="heading3">{t('world.characters')}</Typography>
          <Typography variant="caption" color={colors.white[60]}>
            {characters.length}
          </Typography>
        </View>
        <LtrHorizontalScrollView
          showsHorizontalScrollIndicator={false}
          style={styles.characters}
          contentContainerStyle={styles.row}
        >
          {characters.map((character) => (
            <WorldCharacterItem key={character.id} character={character} />
          ))}
        </LtrHorizontalScrollView>
        {creator && <WorldCreator {...{ chat, creator, refetchChat }} canFollow={!isCanEdit} />}
        {!isPreview && (
          <Radius100Button
            backgroundColor="transparent"
            leftIcon={<IcShareOutline24 size={20} />}
            onPress={() => void shareCharacter(id, name || 'unknown', 'character-detail')}
            style={styles.share}
          >
            {t('world.shareThisChat')}
          </Radius100Button>
        )}
      </View>
      <Divider />
      <FirstChat title={t('character.detail.firstChat')} picture={picture}>
        <Typography variant="chat" color={colors.white[80]}>
          {chat.intro || t('world.form.placeholder.intro')}
        </Typography>
        <WorldBubble
          avatar={picture}
          text={chat.messages?.[0]?.content || t('world.form.placeholder.firstMessage')}
        />
      </FirstChat>
      <Typography variant="smallCaption" color={colors.white[60]} style={styles.block}>
        {t('character.detail.aiDisclaimer')}
      </Typography>
      <Divider />
      {persona && (
        <>
          <Typography variant="listCell" style={styles.block}>
            {t('character.create.userPersona')}
          </Typography>
          <WorldPersona persona={persona} />
          <Divider />
        </>
      )}
      {!isPreview && <LatestComment chat={chat} onPress={onPressCommentPreview} />}
    </>
  );
}

const Divider = () => <View style={styles.divider} />;

/**
 * A component of its own so that the comments hook runs only when this is rendered: called in
 * WorldDetailTab, it would also query comments for a preview.
 */
function LatestComment({ chat, onPress }: { chat: Chat; onPress?: () => void }) {
  // The first entry is taken as the latest, which relies on the query listing newest comments
  // first. It is undefined while loading and when there are none.
  const latestComment = useChatComments(chat.id).comments?.[0];
  // The inner view takes no pointer events, so a tap on the comment or the input falls through to
  // this Touchable instead of reaching their own controls. The count comes from the chat's
  // statistics, not from the number of comments loaded.
  return (
    <Touchable testID="world-comment-preview" onPress={onPress} style={styles.comments}>
      <View style={styles.untouched}>
        <CommentPreview
          latestComment={latestComment}
          commentCount={chat.statistics?.comment_count ?? 0}
        />
      </View>
    </Touchable>
  );
}

/**
 * The characters row cancels the block's padding of 16 with a margin of -16, so cards scroll to
 * the screen's edges; the same 16 inside the row lines the first card up with the texts. ofEvent
 * raises only the top padding, from 16 to 36.
 */
const styles = StyleSheet.create({
  block: { padding: 16 },
  ofEvent: { paddingTop: 36 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  characters: { marginTop: 12, marginBottom: 24, marginHorizontal: -16 },
  row: { gap: 8, paddingHorizontal: 16 },
  share: {
    alignSelf: 'center',
    gap: 8,
    marginTop: 24,
    borderWidth: 1,
    borderColor: colors.white[20],
  },
  divider: { height: 8, backgroundColor: colors.state.divider },
  comments: { marginTop: 12, paddingHorizontal: 16 },
  untouched: { pointerEvents: 'none' },
});
