import { ImageBackground } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import type { Chat } from '@/chat/chatRecords';
import { useChatComments } from '@/comments/commentQueries';
import { mediaUrl } from '@/core/network/mediaUrl';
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
import { WorldBubble } from '@/worlds/WorldBubble';

import { CommentPreview } from './CommentPreview';
import { useReadingTime } from './useReadingTime';
import { WorldCreator } from './WorldCreator';
import { WorldHead } from './WorldHead';
import { WorldPersona } from './WorldPersona';

interface WorldDetailTabProps {
  chat: Chat;
  refetchChat: () => void;
  onPressCommentPreview: () => void;
  /** The user made this world. */
  isCanEdit: boolean;
}

/** All that one reads about a world before one starts to talk. */
export function WorldDetailTab({
  chat,
  refetchChat,
  onPressCommentPreview,
  isCanEdit,
}: WorldDetailTabProps) {
  const { t } = useTranslation();
  const { id, name, creator, characters = [], persona, statistics } = chat;
  const latestComment = useChatComments(id).comments?.[0];
  useReadingTime(id, chat.tags);

  return (
    <>
      <View style={[styles.block, isEventUser(creator?.handle ?? '') && styles.ofEvent]}>
        <WorldHead chat={chat} />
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
        <Radius100Button
          backgroundColor="transparent"
          leftIcon={<IcShareOutline24 size={20} />}
          onPress={() => void shareCharacter(id, name || 'unknown', 'character-detail')}
          style={styles.share}
        >
          {t('world.shareThisChat')}
        </Radius100Button>
      </View>
      <Divider />
      <FirstChat chat={chat} />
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
      <Touchable
        testID="world-comment-preview"
        onPress={onPressCommentPreview}
        style={styles.comments}
      >
        <View style={styles.untouched}>
          <CommentPreview
            latestComment={latestComment}
            commentCount={statistics?.comment_count ?? 0}
          />
        </View>
      </Touchable>
    </>
  );
}

const Divider = () => <View style={styles.divider} />;

/** How a talk in this world begins. */
function FirstChat({ chat: { intro, messages, chat_media } }: { chat: Chat }) {
  const { t } = useTranslation();
  const picture = chat_media.profiles.find(({ type }) => type !== 'video')?.url;
  return (
    <>
      <Typography variant="listCell" style={styles.block}>
        {t('character.detail.firstChat')}
      </Typography>
      <ImageBackground
        source={picture && mediaUrl(picture, { width: 400, height: 400 })}
        contentFit="cover"
      >
        <View style={styles.shade}>
          <Typography variant="chat" color={colors.white[80]}>
            {intro || t('world.form.placeholder.intro')}
          </Typography>
          <WorldBubble
            avatar={picture}
            text={messages?.[0]?.content || t('world.form.placeholder.firstMessage')}
          />
        </View>
      </ImageBackground>
    </>
  );
}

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
  shade: {
    gap: 26,
    paddingVertical: 24,
    paddingHorizontal: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  comments: { marginTop: 12, paddingHorizontal: 16 },
  untouched: { pointerEvents: 'none' },
});
