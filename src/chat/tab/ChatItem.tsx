/*
 * Draws one row of the conversation list: picture, name, time and a preview of the last message,
 * with a mark if it is unread. What it shows comes from the conversation passed in and the current
 * language; the component declares no state of its own. That matters because the list recycles its
 * rows, and state kept here could turn up beside another conversation. A tap opens the chat room
 * and names the chat tab as the entry point.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { MidnightCallBadge } from '@/call/entry/MidnightCallBadge';
import type { Conversation } from '@/chat/conversationRecords';
import { mediaUrl } from '@/core/network/mediaUrl';
import { SCREENS } from '@/core/navigation/screens';
import { useTranslation } from '@/core/i18n/useTranslation';
import { colors } from '@/design/colors';
import { Touchable } from '@/design/controls/Touchable';
import { formatRelativeTime } from '@/design/format/formatRelativeTime';
import { ProfileImgLoadingComponent } from '@/design/images/ProfileImgLoadingComponent';
import { Typography } from '@/design/Typography';
import { CreatorNoneProfileImage } from '@/profiles/creators/CreatorNoneProfileImage';

import { previewText } from './previewText';

const PICTURE = 64;
/**
 * Serves both as the row's minimum height and as the list's size estimate, so the two stay in
 * step. The picture and the vertical padding need 64 + 2 × 8 = 80, which leaves the minimum of 88
 * to decide unless the texts are taller.
 */
export const CHAT_ITEM_HEIGHT = 88;

/** One conversation and its newest words. */
export function ChatItem({ data }: { data: Conversation }) {
  const { currentLanguage } = useTranslation();
  const { id, chat, last_message, updated_at, is_voice_call_enabled } = data;
  // Undefined when the chat has no profile picture; the row then draws a substitute from the name.
  const picture = chat.media.profiles[0]?.url;
  // Only the status 'active' counts as read. Any other status shows the mark and the brighter
  // text.
  const isUnread = last_message?.status !== 'active';

  return (
    <Touchable
      style={styles.row}
      onPress={() =>
        router.navigate({
          pathname: SCREENS.CHAT_ROOM,
          params: { conversationId: id, entryPoint: SCREENS.CHAT },
        })
      }
    >
      <View>
        {picture === undefined ? (
          <CreatorNoneProfileImage name={chat.name} size={PICTURE} fontSize={26} />
        ) : (
          <ProfileImgLoadingComponent
            size={PICTURE}
            url={mediaUrl(picture, { width: PICTURE, height: PICTURE })}
          />
        )}
        {is_voice_call_enabled && <MidnightCallBadge />}
      </View>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Typography variant="profile2" numberOfLines={1} style={styles.grow}>
            {chat.name}
          </Typography>
          <Typography variant="smallCaption" color={colors.white[40]}>
            {formatRelativeTime(last_message?.created_at ?? updated_at, currentLanguage)}
          </Typography>
        </View>
        <View style={styles.line}>
          <Typography
            variant="caption"
            color={isUnread ? colors.white[80] : colors.white[60]}
            numberOfLines={2}
            style={styles.grow}
          >
            {previewText(last_message?.content)}
          </Typography>
          {isUnread && (
            <View testID="unread-mark" role="img" aria-label="Unread" style={styles.unread} />
          )}
        </View>
      </View>
    </Touchable>
  );
}

/**
 * Name and preview take the free width through grow, so long texts are cut off and the time and
 * the mark keep their place at the end of the line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: CHAT_ITEM_HEIGHT,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1 },
  unread: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.primary.pink },
});
